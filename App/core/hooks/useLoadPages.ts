/*
 * Keeps a growing list of pages on top of `useLoad`. The loader handed to it decides from the refs
 * `wanted` and `reach` whether to read the first page, append one page, or read again what is
 * shown so far. `start` sets both refs just before it calls `load`, and a layout effect copies the
 * rendered data into `loaded`, from which the next page continues.
 */
import {useCallback, useLayoutEffect, useRef, useState} from 'react';

import type {LoadAnswer} from '../basics/settle';
import {useLoad} from './useLoad';

export interface Page<T> {
  itens: readonly T[];
  hasMore: boolean;
  /** By default this page's number plus one. */
  nextPage?: number;
}

interface Loaded<T> {
  itens: readonly T[];
  hasMore: boolean;
  pages: number;
}

const NONE: readonly never[] = [];

/** Pages count from 0. `fetchMore` requests a page again that failed or was overtaken by another load. */
export function useLoadPages<T>(
  fetchPage: (page: number) => Promise<LoadAnswer<Page<T>>>,
  options?: {key?: string | number | null},
) {
  const wanted = useRef<'first' | 'next' | 'shown'>('shown');
  const loaded = useRef<Loaded<T>>(undefined);
  /** Includes a page that is still loading or has failed. */
  const reach = useRef(0);
  const [isNext, setIsNext] = useState(false);

  const {
    data,
    flFetching,
    hasFailed,
    failureText,
    fetch: load,
    refresh,
  } = useLoad(async (): Promise<LoadAnswer<Loaded<T>>> => {
    // At the start, and after `key` has changed, only the first page is loaded.
    if (!loaded.current) reach.current = 0;
    // For 'shown', pages are read until `reach` is met: with 3 and the default numbering,
    // `read.pages` becomes 1, 2, then 3, so pages 0, 1 and 2 are read. With 0 the loop still runs
    // once.
    const last = wanted.current === 'shown' ? reach.current : 0;
    let read = wanted.current === 'next' ? loaded.current : undefined;
    do {
      const page = read?.pages ?? 0;
      const answer = await fetchPage(page);
      // A failure ends the whole load: pages read earlier in this run are dropped with it.
      if (!answer.ok) return answer;
      if (!answer.data) return {ok: false};
      const {itens, hasMore, nextPage = page + 1} = answer.data;
      read = {itens: read ? [...read.itens, ...itens] : itens, hasMore, pages: nextPage};
      if (answer.isMakeshift) return {...answer, data: read};
    } while (read.hasMore && read.pages < last);
    return {ok: true, data: read};
  }, options);

  useLayoutEffect(() => {
    loaded.current = data;
  });

  const start = useCallback(
    (next: boolean) => {
      wanted.current = next ? 'next' : 'first';
      // Counts the page about to be requested, so that a later `refresh` includes it even if this
      // request fails.
      reach.current = next ? (loaded.current?.pages ?? 0) + 1 : 0;
      setIsNext(next);
      const ended = load();
      // Reset at once, so that a load not started here, such as `refresh`, reads the shown pages.
      // This relies on `load` entering the loader before it returns.
      wanted.current = 'shown';
      return ended;
    },
    [load],
  );

  const hasMore = data?.hasMore ?? false;
  const isFurtherPage = isNext && data !== undefined;
  return {
    data: data?.itens ?? NONE,
    hasMore,
    flFetching: flFetching && !isFurtherPage,
    isFetchingMore: flFetching && isFurtherPage,
    hasFailed: hasFailed && !isFurtherPage,
    hasFetchMoreFailed: hasFailed && isFurtherPage,
    failureText,
    fetch: useCallback(async () => void (await start(false)), [start]),
    refresh,
    fetchMore: useCallback(async () => {
      if (hasMore && !flFetching) await start(true);
    }, [hasMore, flFetching, start]),
  };
}
