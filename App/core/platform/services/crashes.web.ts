/*
 * Hands crash attributes and errors to `record`, reducing an error to its string.
 */
import {record} from '../norvelPort';

export const crashes = {
  attribute: (key: string, value: string): void => record('crashes', 'attribute', key, value),
  error: (error: unknown): void => record('crashes', 'error', String(error)),
};
