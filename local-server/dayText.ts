const DAY = 86_400_000;

/** The date in São Paulo `days` days after the moment `now`, as "yyyy-MM-dd". */
export const dayText = (now: number, days = 0) =>
  new Date(now + days * DAY).toLocaleDateString('sv-SE', {timeZone: 'America/Sao_Paulo'});
