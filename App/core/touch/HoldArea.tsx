import {createContext, type ReactNode, useCallback, useContext, useMemo, useState} from 'react';

import {TouchPane} from './TouchPane';

interface Hold {
  /** The content takes no touch. */
  isHeld: boolean;
  /** Nor does a way out lead away. */
  isShut: boolean;
  /** Holds until the function that it gives is called. */
  hold: (shut: boolean) => () => void;
}

export const HoldContext = createContext<Hold>({
  isHeld: false,
  isShut: false,
  hold: () => () => undefined,
});

/**
 * One screen or one window, which can be held still: see `useHoldScreen`. A screen holds the windows along that lie
 * open over it by then. Those that open meanwhile can be answered.
 */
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

/** Lies over what its parent has drawn before it while the screen or window around it is held. */
export const HeldPane = () => useContext(HoldContext).isHeld && <TouchPane />;
