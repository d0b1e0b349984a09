/**
 * Returns a number for the name of a file that has no name: the time in milliseconds, plus half the seconds of the
 * current minute.
 */
export const numberForFileName = (now = Date.now()): number =>
  now + Math.floor(new Date(now).getSeconds() / 2);
