/**
 * Converts a date that begins with its year, such as "2025-03-09 10:00", to "dd/MM/yyyy". Any separators between the
 * numbers are accepted.
 */
export function formatYYYYDDMMStringtoDDMMYYYY(data: string | null | undefined): string {
  if (!data) return '';
  const [ano, mes = '', dia = ''] = String(data).split(/\D/);
  return [dia, mes, ano].join('/');
}
