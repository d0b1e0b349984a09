import {Colors} from '../../../theme/Colors';

/** The colour of the time left: it warns ten minutes before the end, and again at five. */
export function corDoTempo(segundos: number): string {
  if (segundos <= 300) return Colors.redRibbon;
  return segundos < 600 ? Colors.amber : Colors.cello;
}
