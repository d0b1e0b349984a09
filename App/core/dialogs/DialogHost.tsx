import {useSyncExternalStore} from 'react';

import {dialogQueue} from '../platform/dialogQueue';
import {DialogWindow} from './DialogWindow';

/**
 * Shows dialogs in the browser, where the app draws them itself. On Android it shows nothing, because the phone draws
 * the dialogs there.
 */
export function DialogHost() {
  const dialog = useSyncExternalStore(dialogQueue.subscribe, dialogQueue.current);
  return dialog ? <DialogWindow key={dialog.id} dialog={dialog} /> : null;
}
