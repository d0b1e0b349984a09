const twoDigits = (amount: number) => String(amount).padStart(2, '0');

/** A duration in seconds as "00:00:59"; the hours grow past two digits. */
export function formatTime(seconds = 0): string {
  const whole = Math.floor(seconds);
  return [Math.floor(whole / 3600), Math.floor(whole / 60) % 60, whole % 60].map(twoDigits).join(':');
}
