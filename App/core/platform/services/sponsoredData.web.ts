/*
 * Records starting and stopping, and reports sponsored data as available unless
 * `norvelPort.values.sponsoredData` says otherwise.
 */
import {norvelPort, record} from '../norvelPort';

export const sponsoredData = {
  isAvailable: (): boolean => norvelPort.values.sponsoredData ?? true,
  start: async (): Promise<unknown> => record('sponsoredData', 'start'),
  stop: async (): Promise<unknown> => record('sponsoredData', 'stop'),
  onStateChange(_listener: (event: unknown) => void): () => void {
    record('sponsoredData', 'onStateChange');
    // The listener was never kept, so there is nothing to remove.
    return () => {};
  },
};
