/*
 * Passes the contact key to `record` and does nothing else with it.
 */
import {record} from '../norvelPort';

export const marketingCloud = {
  setContactKey: async (key: string): Promise<void> => record('marketingCloud', 'setContactKey', key),
};
