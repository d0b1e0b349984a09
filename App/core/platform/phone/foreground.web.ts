import {AppState} from 'react-native';

import {norvelPort} from '../norvelPort';

const listeners = new Set<() => void>();
let isActive = norvelPort.values.foreground ?? true;

function change(now: boolean): void {
  isActive = now;
  if (now) listeners.forEach(listener => listener());
}
norvelPort.foreground = change;
// The browser's own: another tab lies in front.
AppState.addEventListener('change', state => change(state === 'active'));

export const foreground = {
  isActive: (): boolean => isActive,
  onReturn(listener: () => void): () => void {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
};
