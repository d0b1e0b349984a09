/** Returns a number for a file name. It is made from the current time, so that later files get other names. */
export const numberForFileName = (now = Date.now()): number =>
  now + Math.floor(new Date(now).getSeconds() / 2);
