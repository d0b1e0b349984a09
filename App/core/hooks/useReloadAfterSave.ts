import {useEffect} from 'react';

import {useWhenOnTop} from './useWhenOnTop';

const readers = new Set<() => void>();

/** Tells that the server has accepted what the student saved. */
export const announceSave = (): void => readers.forEach(reload => reload());

/**
 * Reads the screen's data again after a save of the screens above it (`announceSave`), once the student is back here.
 * That may be before the server has accepted it.
 */
export function useReloadAfterSave(load: () => void): void {
  const reload = useWhenOnTop(load);
  useEffect(() => {
    const reader = () => reload();
    readers.add(reader);
    return () => void readers.delete(reader);
  }, [reload]);
}
