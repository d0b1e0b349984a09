import {useCallback, useEffect, useLayoutEffect, useRef, useState} from 'react';

import {isSame} from '../http/isSame';
import {settle, type LoadAnswer} from './settle';
import {useLatest} from './useLatest';

export interface Load<T, A extends unknown[] = []> {
  data: T | undefined;
  flFetching: boolean;
  /** The latest load failed. `data` then still holds what the load before gave. */
  flFalhou: boolean;
  /** Why it failed, where the answer said so. */
  dsFalha?: string;
  /** Loads (again). Resolves with the data, or with nothing when the load failed or came too late. */
  fetch: (...args: A) => Promise<T | undefined>;
  /** Reads once more what was loaded last, unseen: nothing spins, a failure changes nothing, nor does the same answer. */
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
  flFalhou: boolean;
  dsFalha?: string;
}

const dataOf = <T>(state: State<T>, key: unknown) => (state.key === key ? state.data : undefined);

/**
 * Loads when the screen opens, and afresh when `key` changes (the code of the subject shown, for instance).
 * With `manual` it loads only when `fetch` is called, which then passes its arguments on; another `key` still empties it.
 *
 * The latest load wins, and nothing is written after the screen has gone or the session has changed.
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
  const [state, setState] = useState<State<T>>({key, flFetching: !manual, flFalhou: false});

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
          flFalhou: !answer.ok,
          dsFalha: answer.ok ? undefined : answer.dsFalha,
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
        flFalhou: false,
      }));
      // A button hands its press event over: only a manual load takes arguments.
      return begin(manual ? args : []);
    },
    [begin, manual],
  );

  const refresh = useCallback(async () => {
    const before = asked.current;
    await before?.ended;
    // A load that began meanwhile brings the news itself.
    if (before && before === asked.current && before.key === latest.current.key)
      await load(before.args, true);
  }, [load]);

  const isShown = state.key === key;
  return {
    data: dataOf(state, key),
    flFetching: isShown ? state.flFetching : true,
    flFalhou: isShown && state.flFalhou,
    dsFalha: isShown ? state.dsFalha : undefined,
    fetch,
    refresh,
  };
}
