import {useEffect, useState, type ReactNode} from 'react';

import {useGlobalContextService} from './core/session/GlobalContextProvider';

/** The splash has a way out for those whose phone doesn't answer: it comes after so many milliseconds at the latest. */
const LONGEST = 1000;

/** Draws nothing until the stored session and appearance are known: the first drawing is then the right one. */
export function StartGate({children}: {children: ReactNode}) {
  const {flAppInicializado, aparencia} = useGlobalContextService();
  const [hasWaited, setHasWaited] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setHasWaited(true), LONGEST);
    return () => clearTimeout(timer);
  }, []);
  return hasWaited || (flAppInicializado && aparencia !== null) ? children : null;
}
