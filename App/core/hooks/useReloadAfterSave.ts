import {useEffect, useRef} from 'react';

import {NEWS_MS} from '../http/lookTwice';
import {foreground} from '../platform/phone/foreground';
import {naSessao} from '../session/naSessao';
import {useWhenOnTop} from './useWhenOnTop';

export interface Releitura {
  fetch: () => unknown;
  /** The same, unseen, as `useLoad` does it. */
  refresh: () => unknown;
}

interface Reader {
  reload: () => void;
  awaitNews: () => void;
}

const readers = new Set<Reader>();
let latest = {at: 0, isCurrent: () => false};

/** Tells that the server has accepted what the student saved, where the lists that show it are being read anyway. */
export function expectNews(): void {
  latest = {at: Date.now(), isCurrent: naSessao()};
  readers.forEach(({awaitNews}) => awaitNews());
}

/** Tells that the server has accepted what the student saved. */
export function announceSave(): void {
  readers.forEach(({reload}) => reload());
  expectNews();
}

// Meanwhile the bank, the university's website or a teacher may have changed the record.
foreground.onReturn(expectNews);

/**
 * Reads the screen's data again after a save (`announceSave`) and, unseen, once more when all systems know of it; unseen
 * also when the student comes back to the app. While another screen covers this one it waits. Whatever opens right after
 * a save reads twice, too.
 */
export function useReloadAfterSave({fetch, refresh}: Releitura): void {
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
