import {useEffect, useState, type ReactNode} from 'react';

import {useGlobalContextService} from './core/session/GlobalContextProvider';

/**
 * The longest wait for the stored session and appearance, in milliseconds. After it the app is drawn in any case, so
 * that a student whose phone doesn't answer gets to the splash screen, which has a button for leaving it.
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
