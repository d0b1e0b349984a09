/** A number to read, with two decimals at the most: a third is "0.33". A text that is no number stays. */
export const doisDecimais = (valor: number | string): number | string =>
  Number.isFinite(Number(valor || NaN)) ? Math.round(Number(valor) * 100) / 100 : valor;

/** A percentage to read, in the same way. */
export const porcentagem = (valor: number | string): string => `${doisDecimais(valor)}%`;
