import {useCallback, useLayoutEffect, useRef, useState} from 'react';

import type {LoadAnswer} from './settle';
import {useLoad} from './useLoad';

export interface Page<T> {
  itens: readonly T[];
  temMais: boolean;
  /** The answer holds the list from its first row on, not only the rows of this page. */
  flListaInteira?: boolean;
  /** The page to ask for next, where that is another than the one after this. */
  proxima?: number;
}

interface Loaded<T> {
  itens: readonly T[];
  temMais: boolean;
  pages: number;
}

const NONE: readonly never[] = [];

/**
 * `useLoad` for a list that loads page by page, counted from 0. `fetch` starts again at the first page,
 * `fetchMais` adds the next one. A page that failed or was overtaken is the next one asked for, so none is lost.
 */
export function useLoadPages<T>(
  fetchPage: (page: number) => Promise<LoadAnswer<Page<T>>>,
  options?: {key?: string | number | null},
) {
  const wantsNext = useRef(false);
  const loaded = useRef<Loaded<T>>(undefined);
  const [isNext, setIsNext] = useState(false);

  const {
    data,
    flFetching,
    flFalhou,
    dsFalha,
    fetch: load,
  } = useLoad(async (): Promise<LoadAnswer<Loaded<T>>> => {
    const before = wantsNext.current ? loaded.current : undefined;
    const page = before?.pages ?? 0;
    const answer = await fetchPage(page);
    if (!answer.ok) return answer;
    if (!answer.data) return {ok: false};
    const {itens, temMais, flListaInteira, proxima = page + 1} = answer.data;
    const rows = before && !flListaInteira ? [...before.itens, ...itens] : itens;
    return {ok: true, data: {itens: rows, temMais, pages: proxima}};
  }, options);

  useLayoutEffect(() => {
    loaded.current = data;
  });

  const start = useCallback(
    (next: boolean) => {
      wantsNext.current = next;
      setIsNext(next);
      const ended = load();
      wantsNext.current = false;
      return ended;
    },
    [load],
  );

  const temMais = data?.temMais ?? false;
  const isMais = isNext && data !== undefined;
  return {
    data: data?.itens ?? NONE,
    temMais,
    flFetching: flFetching && !isMais,
    flFetchingMais: flFetching && isMais,
    flFalhou: flFalhou && !isMais,
    /** The next page failed: `fetchMais` asks for it again. */
    flFalhouMais: flFalhou && isMais,
    dsFalha,
    fetch: useCallback(async () => void (await start(false)), [start]),
    fetchMais: useCallback(async () => {
      if (temMais && !flFetching) await start(true);
    }, [temMais, flFetching, start]),
  };
}
