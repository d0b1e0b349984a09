import {useEffect, useRef, useState} from 'react';

export const SLIDE_MS = 250;

type Phase = 'closed' | 'open' | 'closing';

/** `opening` serves as the sheet's `key`, so that its content starts anew each time. */
export function useSheetPhase(onClose?: () => void) {
  const [shown, setShown] = useState<{phase: Phase; opening: number}>({phase: 'closed', opening: 0});
  // Always up to date, because `open` and `close` may be called several times before React renders.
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
  const close = () => {
    if (phase.current !== 'open') return false;
    change('closing');
    // Not cleared when the component unmounts, because `onClose` must be called then, too.
    timer.current = setTimeout(finish, SLIDE_MS);
    return true;
  };
  return {...shown, open, close};
}
