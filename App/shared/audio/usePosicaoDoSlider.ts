import {useRef} from 'react';

/**
 * What a slider tells of a place that was chosen on it; `onDeslizar` runs for each one that the finger passes. A screen
 * reader goes there in one step, and lets go of nothing afterwards.
 */
export function usePosicaoDoSlider(onSoltar: (seconds: number) => void, onDeslizar?: () => void) {
  const flNoDedo = useRef(false);
  return {
    onSlidingStart: () => {
      flNoDedo.current = true;
    },
    onValueChange: (seconds: number) => (flNoDedo.current ? onDeslizar?.() : onSoltar(seconds)),
    onSlidingComplete: (seconds: number) => {
      flNoDedo.current = false;
      onSoltar(seconds);
    },
  };
}
