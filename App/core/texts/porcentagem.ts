/** A percentage to read, with two decimals at the most: a third is "33.33%". */
export const porcentagem = (valor: number) => `${Math.round(valor * 100) / 100}%`;
