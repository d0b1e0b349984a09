import {useEffect, useState, type ReactNode} from 'react';

import {useGlobalContextService} from './core/session/GlobalContextProvider';

/**
 * How long, in milliseconds, the app waits at most until it has read the stored session and appearance. After that it
 * draws its first screen in any case. Otherwise the window would stay empty if the phone's storage doesn't answer.
 */
const LONGEST = 1000;

/**
 * Draws nothing until the stored session and appearance are known or `LONGEST` is over. Without this wait the app
 * would appear light for a moment to a student who has chosen the dark appearance.
 */
export function StartGate({children}: {children: ReactNode}) {
  const {flAppInicializado, aparencia} = useGlobalContextService();
  const [hasWaited, setHasWaited] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setHasWaited(true), LONGEST);
    return () => clearTimeout(timer);
  }, []);
  return hasWaited || (flAppInicializado && aparencia !== null) ? children : null;
}
