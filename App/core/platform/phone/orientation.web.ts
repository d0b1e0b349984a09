import {record} from '../norvelPort';
import type {Side} from './orientation';

/** A browser's window is as it is. */
export const orientation = {
  lock: (side: Side): void => record('orientation', 'lock', side),
  unlock: (): void => record('orientation', 'unlock'),
};
