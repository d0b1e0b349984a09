import type {Dialog} from './dialog';

export interface QueuedDialog extends Dialog {
  id: number;
}

let lastId = 0;
let waiting: readonly QueuedDialog[] = [];
const listeners = new Set<() => void>();

function change(next: readonly QueuedDialog[]) {
  waiting = next;
  listeners.forEach(listener => listener());
}

/**
 * The dialogs that wait to be shown in the browser, where the app draws dialogs itself. `DialogHost` shows the first
 * one. When that one is closed, the next one follows.
 */
export const dialogQueue = {
  current: (): QueuedDialog | undefined => waiting[0],
  add: (dialog: Dialog): void => change([...waiting, {...dialog, id: ++lastId}]),
  remove: ({id}: QueuedDialog): void => change(waiting.filter(other => other.id !== id)),
  subscribe(listener: () => void): () => void {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
};
