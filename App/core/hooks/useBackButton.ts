import {useEffect, useEffectEvent} from 'react';

import {backButton} from '../platform/backButton';

/**
 * Answers the phone's back button while the component is drawn; the one drawn last is asked first. A handler that
 * answers false leaves the press to the others.
 */
export function useBackButton(handler: () => boolean): void {
  const latest = useEffectEvent(handler);
  useEffect(() => backButton.onBack(() => latest()), []);
}
