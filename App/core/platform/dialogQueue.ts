/*
 * Holds the dialogs in the order they came; `DialogHost` shows the first until `remove` lets the
 * next move up.
 */
import {createValue} from '../basics/createValue';
import type {Dialog} from './dialog';

export interface QueuedDialog extends Dialog {
  id: number;
}

let lastId = 0;
const queue = createValue<{waiting: readonly QueuedDialog[]}>({waiting: []});

export const dialogQueue = {
  current: (): QueuedDialog | undefined => queue.get().waiting[0],
  add: (dialog: Dialog): void =>
    queue.change(({waiting}) => ({waiting: [...waiting, {...dialog, id: ++lastId}]})),
  // Goes by `id`, so removing a dialog twice takes no other with it.
  remove: ({id}: QueuedDialog): void =>
    queue.change(({waiting}) => ({waiting: waiting.filter(other => other.id !== id)})),
  subscribe: queue.listen,
};
