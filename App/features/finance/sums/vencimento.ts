import {wallClock} from '@/core/dates/saoPaulo';

/** For Sunday and Saturday, because a slip due at a weekend is due on the following Monday. */
const ATE_SEGUNDA: Record<number, number> = {0: 1, 6: 2};

/** Counted from today in São Paulo, so that a phone in another time zone shows the same date. */
export function vencimento(meses: number, dias: number, hoje: number = Date.now()): string {
  const dia = wallClock(hoje).add(meses, 'month').add(dias, 'day');
  return dia.add(ATE_SEGUNDA[dia.day()] ?? 0, 'day').format('YYYY-MM-DD');
}
