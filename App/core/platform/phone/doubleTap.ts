/** How long after a tap a second one can follow that was meant for the same place. */
export const doubleTapMs = (): number => 400;
