/**
 * The longest time between the two taps of a double tap, in milliseconds. A tap that follows so soon may have been
 * meant for what was on the screen before.
 */
export const doubleTapMs = (): number => 400;
