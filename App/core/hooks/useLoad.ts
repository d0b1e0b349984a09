import {useCallback, useEffect, useLayoutEffect, useRef, useState} from 'react';

import {isSame} from '../basics/isSame';
import {type LoadAnswer, settle} from '../basics/settle';
import {useLatest} from './useLatest';

export interface Load<T, A extends unknown[] = []> {
  data: T | undefined;
  flFetching: boolean;
  /** `data` then still holds the result of the load before. */
  hasFailed: boolean;
  failureText?: string;
  /** Gives undefined if the load failed or a later one has replaced it. */
  fetch: (...args: A) => Promise<T | undefined>;
  /** Repeats the latest load, but shows neither that it runs nor that it has failed. */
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
 * 1. Loads when the component mounts, and again when `key` changes. The data of the old key disappear.
 * 2. With `manual` it loads only when `fetch` is called, and hands its arguments to `fetcher`.
 * 3. Only the latest load counts, and none after the component has unmounted or the session has changed.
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
      // Without `manual`, `fetch` may serve as `onPress`, whose event must not reach the fetcher.
      return begin(manual ? args : []);
    },
    [begin, manual],
  );

  const refresh = useCallback(async () => {
    const before = asked.current;
    await before?.ended;
    // A load that has started meanwhile brings the newest data itself.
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
