/** The style of an icon within a field that is pressed: as large as a finger. */
export const iconTouchArea = {margin: 0, width: 48, height: 48};
