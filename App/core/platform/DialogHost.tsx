import {useSyncExternalStore} from 'react';

import {dialogQueue} from './dialogQueue';
import {DialogWindow} from './DialogWindow';

/** Draws the app's own dialogs. On Android the queue stays empty: the phone draws its own. */
export function DialogHost() {
  const dialog = useSyncExternalStore(dialogQueue.subscribe, dialogQueue.current);
  return dialog ? <DialogWindow key={dialog.id} dialog={dialog} /> : null;
}
