/** A text that isn't a number stays as it is. */
export const roundToTwoDecimals = (value: number | string): number | string =>
  Number.isFinite(Number(value || NaN)) ? Math.round(Number(value) * 100) / 100 : value;

export const percentage = (value: number | string): string => `${roundToTwoDecimals(value)}%`;
