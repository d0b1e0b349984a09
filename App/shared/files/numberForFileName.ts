/**
 * Adds half the seconds, rounded down: at second 41, 20.
 */
export const numberForFileName = (now = Date.now()): number =>
  now + Math.floor(new Date(now).getSeconds() / 2);
