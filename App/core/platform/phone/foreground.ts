import {AppState} from 'react-native';

const arrivals = new Set<() => void>();
const departures = new Set<() => void>();
let isBehind = AppState.currentState === 'background';

AppState.addEventListener('change', state => {
  const wasBehind = isBehind;
  // An iPhone reports "inactive" for a moment while it changes between "active" and "background".
  if (state !== 'inactive') isBehind = state === 'background';
  // Android also reports "active" when the app starts, which isn't a return.
  if (isBehind !== wasBehind) (isBehind ? departures : arrivals).forEach(listener => listener());
});

const listen = (listeners: Set<() => void>) => (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

export const foreground = {
  isActive: (): boolean => !isBehind,
  onReturn: listen(arrivals),
  onLeave: listen(departures),
};
