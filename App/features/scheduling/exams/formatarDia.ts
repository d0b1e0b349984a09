import {type Instant, wallClock} from '@/core/dates/saoPaulo';

/** Formats a day, for instance as "12/mai" or "terça-feira". Gives an empty text if the value isn't a date. */
export function formatarDia(dia: Instant, padrao: string): string {
  const relogio = wallClock(dia);
  return relogio.isValid() ? relogio.format(padrao) : '';
}
