/** "dd/MM/yyyy" of a date that begins with its year, whatever stands between and behind its numbers. */
export function formatYYYYDDMMStringtoDDMMYYYY(data: string | null | undefined): string {
  if (!data) return '';
  const [ano, mes = '', dia = ''] = String(data).split(/\D/);
  return [dia, mes, ano].join('/');
}
