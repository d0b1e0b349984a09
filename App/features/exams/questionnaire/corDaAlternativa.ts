import type {Questao} from '../../../api/main/ensino/questionariosTypes';
import type {Codigo} from '../../../api/types';
import {mesmoCodigo} from '../../../core/texts/mesmoCodigo';
import {Colors} from '../../../theme/Colors';

/** Without a key each alternative is white, also the stored one. */
export function corDaAlternativa({resposta, gabarito}: Questao, idAlternativa: Codigo): string {
  const certa = gabarito?.idAlternativa ?? undefined;
  if (certa === undefined) return Colors.white;
  if (mesmoCodigo(certa, idAlternativa)) return Colors.corObjCorreta;
  return mesmoCodigo(resposta?.idAlternativa, idAlternativa) ? Colors.corObjIncorreta : Colors.white;
}
