const twoDigits = (amount: number) => String(amount).padStart(2, '0');

/**
 * Writes a duration in seconds as hours, minutes and seconds: "00:00:59". From 100 hours on the hours have three
 * digits.
 */
export function formatTime(seconds = 0): string {
  const whole = Math.floor(seconds);
  return [Math.floor(whole / 3600), Math.floor(whole / 60) % 60, whole % 60].map(twoDigits).join(':');
}
