import {useEffect, useState, type ReactNode} from 'react';

import {useGlobalContextService} from './core/session/GlobalContextProvider';

/** In milliseconds. Without a limit the window would stay empty if the phone's storage doesn't answer. */
const LONGEST = 1000;

/** Without this wait the app would first appear light to a student who has chosen the dark appearance. */
export function StartGate({children}: {children: ReactNode}) {
  const {flAppInicializado, aparencia} = useGlobalContextService();
  const [hasWaited, setHasWaited] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setHasWaited(true), LONGEST);
    return () => clearTimeout(timer);
  }, []);
  return hasWaited || (flAppInicializado && aparencia !== null) ? children : null;
}
