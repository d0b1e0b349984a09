import {useEffect, useEffectEvent} from 'react';

import {backButton} from '../platform/back/backButton';

/**
 * Answers the phone's back button while the component is drawn; the one drawn last is asked first, and what lies above
 * the screens before any of them. A handler that answers false leaves the press to the others.
 */
export function useBackButton(handler: () => boolean, isAbove = false): void {
  const latest = useEffectEvent(handler);
  useEffect(() => backButton.onBack(() => latest(), isAbove), [isAbove]);
}
