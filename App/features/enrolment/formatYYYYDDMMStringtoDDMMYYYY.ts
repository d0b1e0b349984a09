/** In spite of its name it reads the order year, month, day, as in "2025-03-31 10:00". */
export function formatYYYYDDMMStringtoDDMMYYYY(data: string | null | undefined): string {
  if (!data) return '';
  const [ano, mes = '', dia = ''] = String(data).split(/\D/);
  return [dia, mes, ano].join('/');
}
