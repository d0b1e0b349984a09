/*
 * Picks the colour of one alternative by comparing it with the key first and with the student's
 * choice second.
 */
import type {Questao} from '@/api/main/ensino/questionariosTypes';
import type {Codigo} from '@/api/types';
import {isSameId} from '@/core/texts/isSameId';
import {Colors} from '@/theme/Colors';

export function corDaAlternativa({resposta, gabarito}: Questao, idAlternativa: Codigo): string {
  const certa = gabarito?.idAlternativa ?? undefined;
  // A key that holds just a written feedback marks no alternative, so even the chosen one stays
  // white.
  if (certa === undefined) return Colors.white;
  if (isSameId(certa, idAlternativa)) return Colors.corObjCorreta;
  return isSameId(resposta?.idAlternativa, idAlternativa) ? Colors.corObjIncorreta : Colors.white;
}
