import {AppState} from 'react-native';

const arrivals = new Set<() => void>();
const departures = new Set<() => void>();
let isBehind = AppState.currentState === 'background';

AppState.addEventListener('change', state => {
  const wasBehind = isBehind;
  // Ignores "inactive", which an iPhone reports for a moment while it changes between "active" and "background".
  if (state !== 'inactive') isBehind = state === 'background';
  // Android also reports "active" when the app starts. Listeners are called only if the state has really changed.
  if (isBehind !== wasBehind) (isBehind ? departures : arrivals).forEach(listener => listener());
});

const listen = (listeners: Set<() => void>) => (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

/** Whether the student is using the app or has switched to another one. */
export const foreground = {
  isActive: (): boolean => !isBehind,
  /** Runs `listener` each time the student returns to the app. Call the returned function to stop that. */
  onReturn: listen(arrivals),
  /**
   * Runs `listener` each time the student leaves the app for another one. Call the returned function to stop that.
   */
  onLeave: listen(departures),
};
