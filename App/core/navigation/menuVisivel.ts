import {useSyncExternalStore} from 'react';

let flExibirMenu = false;
const listeners = new Set<() => void>();

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

/** Whether the floating menu button shows. It changes with the route: no screen should be drawn again for it. */
export const useFlExibirMenu = () => useSyncExternalStore(subscribe, () => flExibirMenu);

export function setFlExibirMenu(flExibir: boolean): void {
  if (flExibir === flExibirMenu) return;
  flExibirMenu = flExibir;
  listeners.forEach(listener => listener());
}
