/*
 * A preset `connected` goes before the browser's own answer, even if it is false.
 */
import {norvelPort, record} from '../norvelPort';

export const network = {
  async isConnected(): Promise<boolean> {
    record('network', 'isConnected');
    return norvelPort.values.connected ?? navigator.onLine ?? true;
  },
};
