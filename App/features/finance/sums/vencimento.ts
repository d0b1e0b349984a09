import {wallClock} from '../../../core/dates/saoPaulo';

/** A slip that would fall due at a weekend falls due on the Monday after. */
const ATE_SEGUNDA: Record<number, number> = {0: 1, 6: 2};

/**
 * The day on which the payment after so many months is due, "2026-03-16". Counted from today's date in São Paulo, so
 * that a phone in another zone shows the same day.
 */
export function vencimento(meses: number, dias: number, hoje: number = Date.now()): string {
  const dia = wallClock(hoje).add(meses, 'month').add(dias, 'day');
  return dia.add(ATE_SEGUNDA[dia.day()] ?? 0, 'day').format('YYYY-MM-DD');
}
