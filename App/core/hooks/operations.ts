import {useSyncExternalStore} from 'react';

import {createOperations} from '../session/createOperations';

/** They go on when their screen closes. Load data that one of them changes only after `ended`. */
export const operations = createOperations();

/** Refuses a second run in the whole app, whichever screen starts it. */
export function useOperation(name: string) {
  return {
    isRunning: useSyncExternalStore(operations.listen, () => operations.isRunning(name)),
    once: <T>(operation: () => Promise<T>) => operations.once(name, operation),
  };
}
