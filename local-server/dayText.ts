const DAY = 86_400_000;

/** "yyyy-MM-dd" in São Paulo, so many days after that moment. */
export const dayText = (now: number, days = 0) =>
  new Date(now + days * DAY).toLocaleDateString('sv-SE', {timeZone: 'America/Sao_Paulo'});
