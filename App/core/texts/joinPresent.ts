/*
 * Joins the pieces but skips null, undefined and empty texts; 0 stays.
 */
import {isNotNullOrEmpty} from './values';

export const joinPresent = (separator: string, ...pieces: (string | number | null | undefined)[]): string =>
  pieces.filter(isNotNullOrEmpty).join(separator);
