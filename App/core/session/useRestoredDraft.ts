import {useEffect, useEffectEvent} from 'react';

import type {Draft} from './draftOf';

/** If `draft` changes while it is being read, the text of the earlier one is ignored. */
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
