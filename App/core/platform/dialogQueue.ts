import type {Dialog} from './dialog';

let waiting: readonly Dialog[] = [];
const listeners = new Set<() => void>();

function change(next: readonly Dialog[]) {
  waiting = next;
  listeners.forEach(listener => listener());
}

/** The dialogs that the app draws itself, one at a time, in the order of the calls. */
export const dialogQueue = {
  current: (): Dialog | undefined => waiting[0],
  add: (dialog: Dialog): void => change([...waiting, dialog]),
  remove: (dialog: Dialog): void => change(waiting.filter(other => other !== dialog)),
  subscribe(listener: () => void): () => void {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
};
