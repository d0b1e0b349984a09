import {useSyncExternalStore} from 'react';

import {createOperations} from '../session/createOperations';

/**
 * The operations of the whole app that must not run twice at the same time, such as a payment, a booking or an
 * upload.
 *
 * An operation continues when its screen is closed. If the student opens the screen again, the screen can see that
 * the operation is still running. If it shows data that the operation changes, it first waits with `ended` and then
 * loads the data; otherwise it would show the state from before the change.
 */
export const operations = createOperations();

/** Runs one operation with this name at a time in the whole app, whichever screen starts it. */
export function useOperation(name: string) {
  return {
    isRunning: useSyncExternalStore(operations.listen, () => operations.isRunning(name)),
    once: <T>(operation: () => Promise<T>) => operations.once(name, operation),
  };
}
