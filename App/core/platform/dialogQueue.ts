import {createValue} from '../basics/createValue';
import type {Dialog} from './dialog';

export interface QueuedDialog extends Dialog {
  id: number;
}

let lastId = 0;
const queue = createValue<{waiting: readonly QueuedDialog[]}>({waiting: []});

/**
 * The dialogs that wait to be shown in the browser, where the app draws dialogs itself. `DialogHost` shows the first
 * one. When that one is closed, the next one follows.
 */
export const dialogQueue = {
  current: (): QueuedDialog | undefined => queue.get().waiting[0],
  add: (dialog: Dialog): void =>
    queue.change(({waiting}) => ({waiting: [...waiting, {...dialog, id: ++lastId}]})),
  remove: ({id}: QueuedDialog): void =>
    queue.change(({waiting}) => ({waiting: waiting.filter(other => other.id !== id)})),
  subscribe: queue.listen,
};
