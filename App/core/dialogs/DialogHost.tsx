import {useSyncExternalStore} from 'react';

import {dialogQueue} from '../platform/dialogQueue';
import {DialogWindow} from './DialogWindow';

/** Shows dialogs only in the browser, because phones draw them themselves. */
export function DialogHost() {
  const dialog = useSyncExternalStore(dialogQueue.subscribe, dialogQueue.current);
  return dialog ? <DialogWindow key={dialog.id} dialog={dialog} /> : null;
}
