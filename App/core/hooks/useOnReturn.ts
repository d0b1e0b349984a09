import {useEffect, useEffectEvent} from 'react';

import {foreground} from '../platform/phone/foreground';

/** Acts each time that the student comes back to the app, also while another screen covers this one. */
export function useOnReturn(action: () => void): void {
  const latest = useEffectEvent(action);
  useEffect(() => foreground.onReturn(() => latest()), []);
}
