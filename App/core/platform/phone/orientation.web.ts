import {record} from '../norvelPort';
import type {Side} from './orientation';

/** Only records the calls for the tests, because a web page can't turn the browser's window. */
export const orientation = {
  lock: (side: Side): void => record('orientation', 'lock', side),
  unlock: (): void => record('orientation', 'unlock'),
};
