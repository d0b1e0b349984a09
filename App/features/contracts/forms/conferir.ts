import {digitos, isVazio, texto} from './valores';

interface Regra {
  isCerto: (valor: string) => boolean;
  /** With fewer digits the student may still be typing. */
  nrDigitos?: number;
}

/** A value that may be unfinished is marked as wrong only once all required fields are filled in. */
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
