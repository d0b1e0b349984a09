/** Wider lines and cards are hard to read on a tablet. */
export const readableWidth = {width: '100%', maxWidth: 840, alignSelf: 'center'} as const;
