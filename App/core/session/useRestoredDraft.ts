import {useEffect, useEffectEvent} from 'react';

import type {Draft} from './draftOf';

/**
 * Reads a stored draft when the component mounts and hands it to `restore`, or null if there is none. If `draft`
 * changes before the draft is read, the old one is ignored: it belongs to another place, such as another forum topic.
 */
export function useRestoredDraft<T extends object>(
  draft: Draft<T> | undefined,
  restore: (typed: T | null) => void,
): void {
  const latest = useEffectEvent(restore);
  useEffect(() => {
    let isCurrent = true;
    void draft?.read().then(typed => isCurrent && latest(typed));
    return () => {
      isCurrent = false;
    };
  }, [draft]);
}
