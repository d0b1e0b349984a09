import {createContext, type ReactNode, useCallback, useContext, useMemo, useState} from 'react';

import {TouchPane} from './TouchPane';

interface Hold {
  isHeld: boolean;
  /** Going back, the menu and the app bar are blocked as well. */
  isShut: boolean;
  hold: (shut: boolean) => () => void;
}

export const HoldContext = createContext<Hold>({
  isHeld: false,
  isShut: false,
  hold: () => () => undefined,
});

/** Sheets and dialogs that open later aren't held, so that the student can answer them. */
export function HoldArea({children}: {children: ReactNode}) {
  const outer = useContext(HoldContext);
  const [isLater, setIsLater] = useState(outer.isHeld);
  if (isLater && !outer.isHeld) setIsLater(false);

  const [holders, setHolders] = useState<readonly {shut: boolean}[]>([]);
  const hold = useCallback((shut: boolean) => {
    const holder = {shut};
    setHolders(others => [...others, holder]);
    return () => setHolders(all => all.filter(other => other !== holder));
  }, []);

  const isHeld = holders.length > 0 || (outer.isHeld && !isLater);
  const isShut = holders.some(({shut}) => shut) || (outer.isShut && !isLater);
  return (
    <HoldContext value={useMemo(() => ({isHeld, isShut, hold}), [isHeld, isShut, hold])}>
      {children}
    </HoldContext>
  );
}

export const HeldPane = () => useContext(HoldContext).isHeld && <TouchPane />;
