import {useEffect, useEffectEvent} from 'react';

import {foreground} from '../platform/phone/foreground';

/**
 * Runs `action` each time the student returns to the app from another app, even if another screen covers the calling
 * screen.
 */
export function useOnReturn(action: () => void): void {
  const latest = useEffectEvent(action);
  useEffect(() => foreground.onReturn(() => latest()), []);
}
