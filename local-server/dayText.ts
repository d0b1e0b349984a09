/**
 * Turns a moment, moved by a number of days, into its calendar day in São Paulo; at 01:00 UTC that
 * is still the day before.
 */
const DAY = 86_400_000;

/** As "yyyy-MM-dd". */
export const dayText = (now: number, days = 0) =>
  new Date(now + days * DAY).toLocaleDateString('sv-SE', {timeZone: 'America/Sao_Paulo'});
