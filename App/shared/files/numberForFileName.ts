/** Returns a number for the name of a file that has no name. The number is calculated from the current time. */
export const numberForFileName = (now = Date.now()): number =>
  now + Math.floor(new Date(now).getSeconds() / 2);
