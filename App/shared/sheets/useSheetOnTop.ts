import {useCallback, useContext, useLayoutEffect, useRef} from 'react';

import {useOnTop} from '@/core/hooks/useOnTop';
import {SheetWindowOpen} from './SheetWindowOpen';

/**
 * Returns a function that tells whether the sheet around the component is still open and its screen visible. Check it
 * after each `await`, before opening something or showing an alert.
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
