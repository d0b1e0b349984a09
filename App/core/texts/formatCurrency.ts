/**
 * Writes an amount in the Brazilian format, with texts read by `readAmount` first. What gives no
 * finite number becomes this constant, even without the unit.
 */
const UNREADABLE = 'R$ 0.00';

export function formatCurrency(amount: number | string | null = '0', withUnit = true): string {
  const value = typeof amount === 'string' ? readAmount(amount) : Number(amount);
  if (!Number.isFinite(value)) return UNREADABLE;
  const [whole, cents] = Math.abs(value).toFixed(2).split('.');
  // The sign depends on the rounded digits, so -0.001 gives "0,00" without a minus.
  const sign = value < 0 && Number(whole + cents) > 0 ? '-' : '';
  return `${sign}${withUnit ? 'R$ ' : ''}${whole.replace(/\B(?=(\d{3})+$)/g, '.')},${cents}`;
}

/** Servers send "1234.5"; a text with a comma is in the Brazilian format, "1.234,50". */
export const readAmount = (text: string): number =>
  Number(text.includes(',') ? text.replaceAll('.', '').replace(',', '.') : text);
