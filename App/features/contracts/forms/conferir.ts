import {digitos, isVazio, texto} from './valores';

interface Regra {
  isCerto: (valor: string) => boolean;
  /** The number of digits of a complete value. As long as there are fewer, the student may still be typing. */
  nrDigitos?: number;
}

/**
 * Checks a form: whether it can be saved, how many required fields are empty, and which fields hold a wrong value. A
 * value with too few digits may still be being typed, so it counts as wrong only once all required fields are filled
 * in.
 */
export function conferir<R extends object>(
  registro: R,
  obrigatorios: readonly (keyof R)[],
  regras: Partial<Record<keyof R, Regra>>,
) {
  const nrVazios = obrigatorios.filter(campo => isVazio(registro[campo])).length;
  const errados = (Object.entries(regras) as [keyof R, Regra][]).filter(
    ([campo, {isCerto}]) => !isVazio(registro[campo]) && !isCerto(texto(registro[campo]).trim()),
  );
  const isInteiro = ([campo, {nrDigitos = Infinity}]: [keyof R, Regra]) =>
    digitos(registro[campo]).length >= nrDigitos;
  return {
    flValido: nrVazios === 0 && errados.length === 0,
    dsFalta: nrVazios
      ? `Falta preencher ${nrVazios} ${nrVazios === 1 ? 'campo' : 'campos'} com asterisco (*)`
      : undefined,
    errados: errados.filter(errado => nrVazios === 0 || isInteiro(errado)).map(([campo]) => campo),
  };
}
