/*
 * Tracks which items of a list are busy, in a state for rendering and in a ref for decisions. Both
 * are set together in `change`.
 */
import {useCallback, useRef, useState} from 'react';

/** `claim` also refuses a quick second tap, which comes before the list has re-rendered. */
export function useBusyItems<Key>() {
  const [busyKeys, setBusyKeys] = useState<ReadonlySet<Key>>(() => new Set());
  const latestKeys = useRef(busyKeys);

  const change = useCallback((keys: Iterable<Key>) => {
    // A new set each time, because React ignores a state that is the same object.
    latestKeys.current = new Set(keys);
    setBusyKeys(latestKeys.current);
  }, []);
  const claim = useCallback(
    (key: Key): boolean => {
      if (latestKeys.current.has(key)) return false;
      change([...latestKeys.current, key]);
      return true;
    },
    [change],
  );
  const release = useCallback(
    (key: Key) => change([...latestKeys.current].filter(busyKey => busyKey !== key)),
    [change],
  );
  return {busyKeys, claim, release};
}
