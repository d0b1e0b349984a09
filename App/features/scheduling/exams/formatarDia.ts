/*
 * Formats an instant by São Paulo's clock, or gives '' if it is invalid.
 */
import {type Instant, wallClock} from '@/core/dates/saoPaulo';

export function formatarDia(dia: Instant, padrao: string): string {
  const relogio = wallClock(dia);
  return relogio.isValid() ? relogio.format(padrao) : '';
}
