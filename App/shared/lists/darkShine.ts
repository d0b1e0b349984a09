/** A darker light strip, for the loading placeholders of boxes and fields. */
export const DARK_SHINE = {shine: '#999', seconds: 1} as const;
