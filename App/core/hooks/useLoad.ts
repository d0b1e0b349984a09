import {useCallback, useEffect, useLayoutEffect, useRef, useState} from 'react';

import {isSame} from '../basics/isSame';
import {type LoadAnswer, settle} from '../basics/settle';
import {useLatest} from './useLatest';

export interface Load<T, A extends unknown[] = []> {
  data: T | undefined;
  flFetching: boolean;
  /** Whether the latest load has failed. `data` still holds the result of the load before it. */
  hasFailed: boolean;
  /** Why the load failed, if the answer gave a reason. */
  failureText?: string;
  /** Loads (again). Resolves with the data, or with undefined if the load failed or a later load has replaced it. */
  fetch: (...args: A) => Promise<T | undefined>;
  /**
   * Repeats the latest load in the background: no loading indicator appears, and the screen changes only if the
   * request succeeds with different data.
   */
  refresh: () => Promise<void>;
}

interface Asked<A> {
  key: unknown;
  args: A | [];
  ended: Promise<unknown>;
}

interface State<T> {
  key: unknown;
  data?: T;
  flFetching: boolean;
  hasFailed: boolean;
  failureText?: string;
}

const dataOf = <T>(state: State<T>, key: unknown) => (state.key === key ? state.data : undefined);

/**
 * Loads data for a screen and tells whether the data is loading or has failed to load.
 *
 * 1. Loads when the component mounts, and again when `key` changes, for instance the code of the subject shown. The
 *    data of the old key is no longer shown then.
 * 2. With `manual` it loads only when `fetch` is called, and hands that call's arguments to `fetcher`.
 * 3. If several loads overlap, only the latest one counts.
 * 4. Answers that arrive after the component has unmounted or the session has changed are ignored.
 */
export function useLoad<T>(
  fetcher: () => Promise<LoadAnswer<T>>,
  options?: {key?: string | number | null; manual?: false},
): Load<T>;
export function useLoad<T, A extends unknown[]>(
  fetcher: (...args: A) => Promise<LoadAnswer<T>>,
  options: {manual: true; key?: string | number | null},
): Load<T, A>;
export function useLoad<T, A extends unknown[]>(
  fetcher: (...args: A) => Promise<LoadAnswer<T>>,
  {key, manual = false}: {key?: string | number | null; manual?: boolean} = {},
): Load<T, A> {
  const take = useLatest();
  const latest = useRef({fetcher, key});
  const asked = useRef<Asked<A>>(undefined);
  const [state, setState] = useState<State<T>>({key, flFetching: !manual, hasFailed: false});

  useLayoutEffect(() => {
    latest.current = {fetcher, key};
  });

  const load = useCallback(
    async (args: A | [], isUnseen = false) => {
      const isLatest = take();
      const loadedKey = latest.current.key;
      const answer = await settle(() => latest.current.fetcher(...(args as A)));
      if (!isLatest()) return undefined;
      setState(before => {
        if (isUnseen && (!answer.ok || answer.isMakeshift)) return before;
        const shown = dataOf(before, loadedKey);
        return {
          key: loadedKey,
          data: answer.ok && !(isUnseen && isSame(answer.data, shown)) ? answer.data : shown,
          flFetching: false,
          hasFailed: !answer.ok,
          failureText: answer.ok ? undefined : answer.failureText,
        };
      });
      return answer.ok ? answer.data : undefined;
    },
    [take],
  );

  const begin = useCallback(
    (args: A | []) => {
      const ended = load(args);
      asked.current = {key: latest.current.key, args, ended};
      return ended;
    },
    [load],
  );

  useEffect(() => {
    if (!manual) void begin([]);
  }, [key, begin, manual]);

  const fetch = useCallback(
    (...args: A) => {
      const loadedKey = latest.current.key;
      setState(before => ({
        key: loadedKey,
        data: dataOf(before, loadedKey),
        flFetching: true,
        hasFailed: false,
      }));
      // Without `manual`, `fetch` takes no arguments and may be used directly as `onPress`. The button then passes
      // its press event to `fetch`, which must not reach the fetcher.
      return begin(manual ? args : []);
    },
    [begin, manual],
  );

  const refresh = useCallback(async () => {
    const before = asked.current;
    await before?.ended;
    // If another load has started during the wait, that load brings the newest data, so the earlier one needn't be
    // repeated.
    if (before && before === asked.current && before.key === latest.current.key)
      await load(before.args, true);
  }, [load]);

  const isShown = state.key === key;
  return {
    data: dataOf(state, key),
    flFetching: isShown ? state.flFetching : true,
    hasFailed: isShown && state.hasFailed,
    failureText: isShown ? state.failureText : undefined,
    fetch,
    refresh,
  };
}
