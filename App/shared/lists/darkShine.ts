/** The darker shine of the placeholders that stand for boxes and fields. */
export const DARK_SHINE = {shine: '#999', seconds: 1} as const;
