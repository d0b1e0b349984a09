import type {Questao} from '@/api/main/ensino/questionariosTypes';
import type {Codigo} from '@/api/types';
import {isSameId} from '@/core/texts/isSameId';
import {Colors} from '@/theme/Colors';

/**
 * The colour of an option: one for the right option, one for a wrong choice. Without an answer key every option is
 * white, even the one the student has chosen.
 */
export function corDaAlternativa({resposta, gabarito}: Questao, idAlternativa: Codigo): string {
  const certa = gabarito?.idAlternativa ?? undefined;
  if (certa === undefined) return Colors.white;
  if (isSameId(certa, idAlternativa)) return Colors.corObjCorreta;
  return isSameId(resposta?.idAlternativa, idAlternativa) ? Colors.corObjIncorreta : Colors.white;
}
