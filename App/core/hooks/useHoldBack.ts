import {useEffect, useEffectEvent} from 'react';

import {backButton} from '../platform/back/backButton';
import {useOnTop} from './useOnTop';

/**
 * Is asked before the student goes back from this screen, by whatever way: `useHoldBack(() => flEnviando)`. True
 * keeps the screen, so that the handler can also do something else instead. A screen is asked only while it is on top;
 * what lies above the screens (`isAbove`) always, and first.
 */
export function useHoldBack(handler: () => boolean, isAbove = false): void {
  const isOnTop = useOnTop();
  const latest = useEffectEvent(handler);
  useEffect(() => backButton.onBack(() => (isAbove || isOnTop()) && latest(), isAbove), [isAbove, isOnTop]);
}
