import {useCallback, useContext, useLayoutEffect, useRef} from 'react';

import {useOnTop} from '@/core/hooks/useOnTop';
import {SheetWindowOpen} from './SheetWindowOpen';

/** Check it after each `await`, before opening something or showing an alert. */
export function useSheetOnTop(): () => boolean {
  const isOnTop = useOnTop();
  const isOpen = useContext(SheetWindowOpen);
  const isSheetOpen = useRef(isOpen);
  useLayoutEffect(() => {
    isSheetOpen.current = isOpen;
  });
  return useCallback(() => isOnTop() && isSheetOpen.current, [isOnTop]);
}
