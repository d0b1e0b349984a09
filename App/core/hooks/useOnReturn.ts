import {useEffect, useEffectEvent} from 'react';

import {foreground} from '../platform/phone/foreground';

/** Runs when the student returns from another app, even if another screen covers this one. */
export function useOnReturn(action: () => void): void {
  const latest = useEffectEvent(action);
  useEffect(() => foreground.onReturn(() => latest()), []);
}
