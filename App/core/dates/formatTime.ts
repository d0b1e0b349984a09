/**
 * Writes a duration as hours, minutes and seconds; hours past 99 keep all their digits.
 */
const twoDigits = (amount: number) => String(amount).padStart(2, '0');

export function formatTime(seconds = 0): string {
  const whole = Math.floor(seconds);
  return [Math.floor(whole / 3600), Math.floor(whole / 60) % 60, whole % 60].map(twoDigits).join(':');
}
