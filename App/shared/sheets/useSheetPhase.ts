import {useEffect, useRef, useState} from 'react';

export const SLIDE_MS = 250;

type Phase = 'closed' | 'open' | 'closing';

/**
 * Stores whether a sheet is open, closing or closed. `opening` counts how often it was opened. As the sheet's `key`
 * it makes the content start anew each time.
 */
export function useSheetPhase(onClose?: () => void) {
  const [shown, setShown] = useState<{phase: Phase; opening: number}>({phase: 'closed', opening: 0});
  // The same phase as in the state, but always up to date: `open` and `close` can be called several times before
  // React renders.
  const phase = useRef<Phase>('closed');
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const latestOnClose = useRef(onClose);
  useEffect(() => {
    latestOnClose.current = onClose;
  });

  const change = (next: Phase) => {
    phase.current = next;
    setShown(({opening}) => ({phase: next, opening: next === 'open' ? opening + 1 : opening}));
  };
  const finish = () => {
    clearTimeout(timer.current);
    change('closed');
    latestOnClose.current?.();
  };
  const open = () => {
    if (phase.current === 'closing') finish();
    if (phase.current === 'closed') change('open');
  };
  /** Starts to close the sheet. Returns false if it isn't open, for instance because it is already closing. */
  const close = () => {
    if (phase.current !== 'open') return false;
    change('closing');
    // The timer isn't cleared when the component unmounts, because `onClose` must be called in that case, too.
    timer.current = setTimeout(finish, SLIDE_MS);
    return true;
  };
  return {...shown, open, close};
}
