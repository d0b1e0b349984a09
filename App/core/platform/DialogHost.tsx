import {useSyncExternalStore} from 'react';

import {dialogQueue} from './dialogQueue';
import {DialogWindow} from './DialogWindow';

/**
 * Shows the dialogs that the app draws itself, in the browser. On Android the queue stays empty, because the phone
 * draws the dialogs there.
 */
export function DialogHost() {
  const dialog = useSyncExternalStore(dialogQueue.subscribe, dialogQueue.current);
  return dialog ? <DialogWindow key={dialog.id} dialog={dialog} /> : null;
}
