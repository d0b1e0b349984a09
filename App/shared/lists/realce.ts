/** The darker shine of the placeholders that stand for boxes and fields. */
export const REALCE = {brilho: '#999', segundos: 1} as const;
