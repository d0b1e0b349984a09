/** Rounds a number to two decimals for display: a third becomes 0.33. A text that isn't a number stays as it is. */
export const doisDecimais = (valor: number | string): number | string =>
  Number.isFinite(Number(valor || NaN)) ? Math.round(Number(valor) * 100) / 100 : valor;

/** A number with up to two decimals and a percent sign. */
export const porcentagem = (valor: number | string): string => `${doisDecimais(valor)}%`;
