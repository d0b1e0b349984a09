import {useEffect, useRef} from 'react';

import {NEWS_MS} from '../http/lookTwice';
import {foreground} from '../platform/phone/foreground';
import {captureSession} from '../session/captureSession';
import {useWhenOnTop} from './useWhenOnTop';

export interface Reloadable {
  fetch: () => unknown;
  /** Loads the same data again in the background, like `refresh` of `useLoad`. */
  refresh: () => unknown;
}

interface Reader {
  reload: () => void;
  awaitNews: () => void;
}

const readers = new Set<Reader>();
let latest = {at: 0, isCurrent: () => false};

/**
 * Makes all screens with `useReloadAfterSave` reload once, in the background, after two seconds. Call this when the
 * server has accepted a change and the calling screen has already reloaded its own data. If it hasn't, call
 * `announceSave` instead.
 */
export function expectNews(): void {
  latest = {at: Date.now(), isCurrent: captureSession()};
  readers.forEach(({awaitNews}) => awaitNews());
}

/**
 * Call this after the server has accepted a change. All screens with `useReloadAfterSave` reload at once, and again
 * in the background two seconds later.
 */
export function announceSave(): void {
  readers.forEach(({reload}) => reload());
  expectNews();
}

// Reloads the screens when the student returns from another app, because the bank, the university's website or a
// teacher may have changed the data meanwhile.
foreground.onReturn(expectNews);

/**
 * Keeps the screen's data up to date without the student's doing:
 *
 * 1. After a save in the app (`announceSave`) it loads the data again at once, and two seconds later once more in the
 *    background, because some of the university's systems learn of a change that late.
 * 2. When the student returns to the app, it loads the data in the background two seconds later: the bank, the
 *    university's website or a teacher may have changed something meanwhile.
 * 3. If another screen covers this screen, the data is loaded when this screen is visible again.
 * 4. A screen that opens within two seconds after a save also loads its data a second time.
 */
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
