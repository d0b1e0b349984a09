import {digitos, isVazio, texto} from './valores';

interface Regra {
  isCerto: (valor: string) => boolean;
  /** How many digits it has once it is typed to its end. */
  nrDigitos?: number;
}

/**
 * Whether a form can be saved, and which of its fields hold something wrong. A short text may still be being typed: it
 * counts as wrong once no other field is empty.
 */
export function conferir<R extends object>(
  registro: R,
  obrigatorios: readonly (keyof R)[],
  regras: Partial<Record<keyof R, Regra>>,
) {
  const flVazios = obrigatorios.some(campo => isVazio(registro[campo]));
  const errados = (Object.entries(regras) as [keyof R, Regra][]).filter(
    ([campo, {isCerto}]) => !isVazio(registro[campo]) && !isCerto(texto(registro[campo]).trim()),
  );
  const isInteiro = ([campo, {nrDigitos = Infinity}]: [keyof R, Regra]) =>
    digitos(registro[campo]).length >= nrDigitos;
  return {
    flValido: !flVazios && errados.length === 0,
    errados: errados.filter(errado => !flVazios || isInteiro(errado)).map(([campo]) => campo),
  };
}
