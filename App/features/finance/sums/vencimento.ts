import {wallClock} from '@/core/dates/saoPaulo';

/**
 * The days until Monday, for Saturday and Sunday. A slip that would fall due at a weekend is due on the following
 * Monday.
 */
const ATE_SEGUNDA: Record<number, number> = {0: 1, 6: 2};

/**
 * The due date of a payment that is due `meses` months and `dias` days from today, such as "2026-03-16". Today is the
 * date in São Paulo, so that a phone in another time zone shows the same due date.
 */
export function vencimento(meses: number, dias: number, hoje: number = Date.now()): string {
  const dia = wallClock(hoje).add(meses, 'month').add(dias, 'day');
  return dia.add(ATE_SEGUNDA[dia.day()] ?? 0, 'day').format('YYYY-MM-DD');
}
