import {AppState} from 'react-native';

const arrivals = new Set<() => void>();
const departures = new Set<() => void>();
let isBehind = AppState.currentState === 'background';

AppState.addEventListener('change', state => {
  const wasBehind = isBehind;
  // Between the two an iPhone calls itself inactive.
  if (state !== 'inactive') isBehind = state === 'background';
  // Android calls itself active at the start, too, which is no return.
  if (isBehind !== wasBehind) (isBehind ? departures : arrivals).forEach(listener => listener());
});

const listen = (listeners: Set<() => void>) => (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

/** Whether the app is in front, or behind another one. */
export const foreground = {
  isActive: (): boolean => !isBehind,
  /** Hears each time that the app comes back to the front. */
  onReturn: listen(arrivals),
  /** Hears each time that it goes behind. */
  onLeave: listen(departures),
};
