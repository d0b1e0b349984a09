import {useEffect, useEffectEvent} from 'react';

import {backButton} from '../platform/back/backButton';
import {useOnTop} from './useOnTop';

/** If `handler` returns true, the screen stays open. Sheets and dialogs pass `isAbove` to be asked first. */
export function useHoldBack(handler: () => boolean, isAbove = false): void {
  const isOnTop = useOnTop();
  const latest = useEffectEvent(handler);
  useEffect(() => backButton.onBack(() => (isAbove || isOnTop()) && latest(), isAbove), [isAbove, isOnTop]);
}
