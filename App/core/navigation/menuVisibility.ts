import {useSyncExternalStore} from 'react';

let flExibirMenu = false;
const listeners = new Set<() => void>();

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

/**
 * Whether the floating menu button is visible. It changes with the screen. It isn't part of a React context, because
 * each change would then re-render all screens.
 */
export const useIsMenuShown = () => useSyncExternalStore(subscribe, () => flExibirMenu);

export function setFlExibirMenu(flExibir: boolean): void {
  if (flExibir === flExibirMenu) return;
  flExibirMenu = flExibir;
  listeners.forEach(listener => listener());
}
