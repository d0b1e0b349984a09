import {createContext, type ReactNode, useCallback, useContext, useMemo, useState} from 'react';

import {TouchPane} from './TouchPane';

interface Hold {
  /** Whether the screen or sheet ignores touches. */
  isHeld: boolean;
  /**
   * Whether the student can't leave the screen either, because going back, the menu and the app bar are blocked as
   * well.
   */
  isShut: boolean;
  /**
   * Blocks the screen or sheet. With `shut` it also blocks going back, the menu and the app bar. Call the returned
   * function to unblock everything.
   */
  hold: (shut: boolean) => () => void;
}

export const HoldContext = createContext<Hold>({
  isHeld: false,
  isShut: false,
  hold: () => () => undefined,
});

/**
 * Surrounds a screen or a sheet whose touches `useHoldScreen` can block. If a screen is blocked, the sheets already
 * open over it are blocked too. Sheets and dialogs that open later aren't, so that the student can answer them.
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

/**
 * An invisible cover over the elements rendered before it in the same parent. It takes their touches while the
 * surrounding screen or sheet is blocked.
 */
export const HeldPane = () => useContext(HoldContext).isHeld && <TouchPane />;
