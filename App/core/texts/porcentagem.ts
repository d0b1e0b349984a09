/** A number to read, with two decimals at the most: a third is "0.33". */
export const doisDecimais = (valor: number) => Math.round(valor * 100) / 100;

/** A percentage to read, in the same way. */
export const porcentagem = (valor: number) => `${doisDecimais(valor)}%`;
