import {record} from '../norvelPort';
import type {Side} from './orientation';

/** A web page can't turn the browser's window. */
export const orientation = {
  lock: (side: Side): void => record('orientation', 'lock', side),
  unlock: (): void => record('orientation', 'unlock'),
};
