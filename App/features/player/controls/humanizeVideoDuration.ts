import {formatTime} from '@/core/dates/formatTime';

const HORA = 3600;
const DIA = 24 * HORA;

/** "59:59" below one hour, "01:00:00" from there on. */
export function humanizeVideoDuration(seconds: number): string {
  const texto = formatTime(seconds % DIA);
  return seconds < HORA ? texto.slice(3) : texto;
}
