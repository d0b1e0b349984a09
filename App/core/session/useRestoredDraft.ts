import {useEffect, useEffectEvent} from 'react';

import type {Draft} from './draftOf';

/**
 * Reads a stored draft when the component mounts, and calls `restore` with it, or with null if there is none. `draft`
 * may change while it is being read, for instance when the student opens another forum topic. The text of the earlier
 * draft is then ignored.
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
