import {formatTime} from '@/core/dates/formatTime';

const HORA = 3600;
const DIA = 24 * HORA;

/**
 * Writes a position in a video as "59:59" below one hour, and as "01:00:00" from one hour on. After 24 hours it
 * starts again at zero.
 */
export function humanizeVideoDuration(seconds: number): string {
  const texto = formatTime(seconds % DIA);
  return seconds < HORA ? texto.slice(3) : texto;
}
