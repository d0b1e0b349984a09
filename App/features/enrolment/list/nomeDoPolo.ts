/*
 * Shortens the raw name of a study centre to its name and state.
 */
import type {Texto} from '@/api/types';
import {joinPresent} from '@/core/texts/joinPresent';
import {sentenceCase} from '@/core/texts/names';

/** "MARINGÁ - PR" becomes "Maringá - PR". */
export function nomeDoPolo(nomePolo: Texto | undefined): string {
  // Only the first two parts count, so "SÃO PAULO-SP - ZONA SUL" gives "SÃO PAULO" and "SP".
  // Without a dash `estado` is undefined.
  const [nome = '', estado] = String(nomePolo ?? '')
    .split('-')
    .map(parte => parte.trim());
  return joinPresent(' - ', sentenceCase(nome), estado);
}
