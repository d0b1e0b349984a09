/*
 * Keeps whether the page counts as being in front, and tells the listeners when that changes.
 * Changes come from the browser through `AppState`, or from a call of `norvelPort.foreground`;
 * both go through `change`, which sets the state before it calls the listeners, so they already
 * see the new one.
 */
import {AppState} from 'react-native';

import {norvelPort} from '../norvelPort';

const arrivals = new Set<() => void>();
const departures = new Set<() => void>();
let isActive = norvelPort.values.foreground ?? true;

function change(now: boolean): void {
  isActive = now;
  (now ? arrivals : departures).forEach(listener => listener());
}
norvelPort.foreground = change;
// Another tab counts as another app.
AppState.addEventListener('change', state => change(state === 'active'));

const listen = (listeners: Set<() => void>) => (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

export const foreground = {
  isActive: (): boolean => isActive,
  onReturn: listen(arrivals),
  onLeave: listen(departures),
};
