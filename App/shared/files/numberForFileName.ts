/** A number for the name of a file that has none of its own: the time, and half the current second. */
export const numberForFileName = (now = Date.now()): number =>
  now + Math.floor(new Date(now).getSeconds() / 2);
