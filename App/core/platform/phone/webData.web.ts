/*
 * Only records the call; no web data is cleared in a browser.
 */
import {record} from '../norvelPort';

export const webData = {
  clear: (): void => record('webData', 'clear'),
};
