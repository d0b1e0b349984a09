/**
 * Gives an icon a touch area of 48 by 48 without margin.
 */
export const iconTouchArea = {margin: 0, width: 48, height: 48};
