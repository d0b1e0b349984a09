/**
 * Converts a date in the order year, month, day, such as "2025-03-31 10:00", to "31/03/2025". Any separators between
 * the numbers are accepted.
 */
export function formatYYYYDDMMStringtoDDMMYYYY(data: string | null | undefined): string {
  if (!data) return '';
  const [ano, mes = '', dia = ''] = String(data).split(/\D/);
  return [dia, mes, ano].join('/');
}
