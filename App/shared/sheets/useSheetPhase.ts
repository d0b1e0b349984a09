import {useEffect, useRef, useState} from 'react';

export const SLIDE_MS = 250;

type Phase = 'closed' | 'open' | 'closing';

/** A sheet's way from open to closed. `opening` counts the openings, so that each starts afresh. */
export function useSheetPhase(onClose?: () => void) {
  const [shown, setShown] = useState<{phase: Phase; opening: number}>({phase: 'closed', opening: 0});
  // Commands can follow each other before React has drawn the first one.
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
  /** Answers whether this call is the one that closes the sheet. */
  const close = () => {
    if (phase.current !== 'open') return false;
    change('closing');
    // Not ended with the component: the owner hears of the closing also when it leaves the screen meanwhile.
    timer.current = setTimeout(finish, SLIDE_MS);
    return true;
  };
  return {...shown, open, close};
}
