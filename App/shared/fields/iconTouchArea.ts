/** The style of a pressable icon within a field. Its area is large enough for a finger. */
export const iconTouchArea = {margin: 0, width: 48, height: 48};
