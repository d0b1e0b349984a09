import type {DadosRenegociacao} from '../../../api/ead/acordoOnlineTypes';
import {acaoDaCarteira, TIPO_CONTEMPLACAO} from '../renegotiation/carteira';

/**
 * Whether the tab for negotiating opens by itself. That happens if the university offers an agreement, no earlier
 * agreement awaits payment, and the debt data lists no open charges (`boletos`).
 */
export function temRenegociacao(dados: DadosRenegociacao): boolean {
  if (dados.atendimento_boleto_a_pagar?.has || dados.boletos?.length) return false;
  const acao = acaoDaCarteira(dados);
  const contemplacao = acao && dados.contemplacoes?.[acao.id]?.[TIPO_CONTEMPLACAO];
  return Object.keys(contemplacao ?? {}).length > 0;
}
