import {type Instant, wallClock} from '../../../core/dates/saoPaulo';

/** A day in words of the calendar, "12/mai" or "terça-feira"; nothing for what is no day. */
export function formatarDia(dia: Instant, padrao: string): string {
  const relogio = wallClock(dia);
  return relogio.isValid() ? relogio.format(padrao) : '';
}
