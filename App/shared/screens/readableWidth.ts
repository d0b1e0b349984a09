/** A style that limits the width of content on a tablet, because wider lines and cards are hard to read. */
export const readableWidth = {width: '100%', maxWidth: 840, alignSelf: 'center'} as const;
