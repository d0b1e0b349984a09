import {isNotNullOrEmpty} from './values';

/** Joins texts with a separator, as in "08:00 - 10:00", and leaves out missing ones. */
export const joinPresent = (separator: string, ...pieces: (string | number | null | undefined)[]): string =>
  pieces.filter(isNotNullOrEmpty).join(separator);
