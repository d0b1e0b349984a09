/** A tap that follows so soon may have been meant for what was on the screen before. */
export const doubleTapMs = (): number => 400;
