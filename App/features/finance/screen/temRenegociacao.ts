import type {DadosRenegociacao} from '../../../api/ead/acordoOnlineTypes';
import {registros} from '../../../core/http/registros';

/** Kind of contemplation that the app negotiates. */
const TIPO_CONTEMPLACAO = '2';

/** There is something to negotiate, and no slip that has to be paid first. */
export function temRenegociacao(dados: DadosRenegociacao): boolean {
  if (dados.atendimento_boleto_a_pagar?.has || dados.boletos?.length) return false;
  const acao = registros(dados.acoes).findLast(({has_aparece_norvel}) => has_aparece_norvel);
  const contemplacao = acao && dados.contemplacoes?.[acao.id]?.[TIPO_CONTEMPLACAO];
  return Object.keys(contemplacao ?? {}).length > 0;
}
