import {useRef} from 'react';

/** A screen reader changes the position without dragging, so `onRelease` is then called at once. */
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
