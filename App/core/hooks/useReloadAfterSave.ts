import {useEffect, useRef} from 'react';

import {NEWS_MS} from '../http/lookTwice';
import {foreground} from '../platform/phone/foreground';
import {captureSession} from '../session/captureSession';
import {useWhenOnTop} from './useWhenOnTop';

export interface Reloadable {
  fetch: () => unknown;
  /** Loads in the background, like `refresh` of `useLoad`. */
  refresh: () => unknown;
}

interface Reader {
  reload: () => void;
  awaitNews: () => void;
}

const readers = new Set<Reader>();
let latest = {at: 0, isCurrent: () => false};

/** Reloads only after two seconds. For screens that show the change already, or can't tell if there is one. */
export function expectNews(): void {
  latest = {at: Date.now(), isCurrent: captureSession()};
  readers.forEach(({awaitNews}) => awaitNews());
}

/** Call this when the server has accepted a change. Each `useReloadAfterSave` then loads again. */
export function announceSave(): void {
  readers.forEach(({reload}) => reload());
  expectNews();
}

// The bank, the university's website or a teacher may have changed the data meanwhile.
foreground.onReturn(expectNews);

/** Reloads after a save, and again two seconds later, because some systems learn of it that late. */
export function useReloadAfterSave({fetch, refresh}: Reloadable): void {
  const isWaiting = useRef(false);
  const reload = useWhenOnTop(() => {
    isWaiting.current = false;
    void fetch();
  });
  const reloadUnseen = useWhenOnTop(() => void refresh());

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    const reader: Reader = {
      reload: () => {
        isWaiting.current = true;
        reload();
      },
      awaitNews: () => {
        const {at, isCurrent} = latest;
        clearTimeout(timer);
        timer = setTimeout(
          () => {
            if (isCurrent() && !isWaiting.current) reloadUnseen();
          },
          at + NEWS_MS - Date.now(),
        );
      },
    };
    if (latest.isCurrent() && Date.now() < latest.at + NEWS_MS) reader.awaitNews();
    readers.add(reader);
    return () => {
      clearTimeout(timer);
      readers.delete(reader);
    };
  }, [reload, reloadUnseen]);
}
