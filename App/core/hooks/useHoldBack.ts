import {useEffect, useEffectEvent} from 'react';

import {backButton} from '../platform/back/backButton';
import {useOnTop} from './useOnTop';

/**
 * Calls `handler` whenever the student tries to leave this screen by going back. If `handler` returns true, the
 * screen stays open: `useHoldBack(() => flEnviando)`. The handler may also do something else instead, such as closing
 * a panel.
 *
 * The handler of a screen is called only while that screen is visible. Sheets and dialogs, which lie above the
 * screens, pass `isAbove`. Their handlers are called before those of the screens, whichever screen is visible.
 */
export function useHoldBack(handler: () => boolean, isAbove = false): void {
  const isOnTop = useOnTop();
  const latest = useEffectEvent(handler);
  useEffect(() => backButton.onBack(() => (isAbove || isOnTop()) && latest(), isAbove), [isAbove, isOnTop]);
}
