/*
 * Reviews count as unavailable unless preset otherwise, and a request is only recorded.
 */
import {norvelPort, record} from '../norvelPort';

export const storeReview = {
  isAvailable: async (): Promise<boolean> => norvelPort.values.storeReview ?? false,
  request: (): void => record('storeReview', 'request'),
};
