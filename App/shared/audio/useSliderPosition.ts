import {useRef} from 'react';

/**
 * What a slider tells of a place that was chosen on it; `onSlide` runs for each one that the finger passes. A screen
 * reader goes there in one step, and lets go of nothing afterwards.
 */
export function useSliderPosition(onRelease: (seconds: number) => void, onSlide?: () => void) {
  const isDragged = useRef(false);
  return {
    onSlidingStart: () => {
      isDragged.current = true;
    },
    onValueChange: (seconds: number) => (isDragged.current ? onSlide?.() : onRelease(seconds)),
    onSlidingComplete: (seconds: number) => {
      isDragged.current = false;
      onRelease(seconds);
    },
  };
}
