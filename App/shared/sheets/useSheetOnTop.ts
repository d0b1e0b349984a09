import {useCallback, useContext, useLayoutEffect, useRef} from 'react';

import {useOnTop} from '../../core/hooks/useOnTop';
import {SheetWindowOpen} from './SheetWindowOpen';

/**
 * Tells whether the sheet around the caller is still open, and its screen on top. A late answer opens something or
 * raises an alert only then.
 */
export function useSheetOnTop(): () => boolean {
  const isOnTop = useOnTop();
  const isOpen = useContext(SheetWindowOpen);
  const isSheetOpen = useRef(isOpen);
  useLayoutEffect(() => {
    isSheetOpen.current = isOpen;
  });
  return useCallback(() => isOnTop() && isSheetOpen.current, [isOnTop]);
}
