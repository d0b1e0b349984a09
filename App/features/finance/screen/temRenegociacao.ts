import type {DadosRenegociacao} from '@/api/ead/acordoOnlineTypes';
import {acaoDaCarteira, TIPO_CONTEMPLACAO} from '../renegotiation/carteira';

/** With open charges, or an agreement that awaits payment, the tab with the charges stays open. */
export function temRenegociacao(dados: DadosRenegociacao): boolean {
  if (dados.atendimento_boleto_a_pagar?.has || dados.boletos?.length) return false;
  const acao = acaoDaCarteira(dados);
  const contemplacao = acao && dados.contemplacoes?.[acao.id]?.[TIPO_CONTEMPLACAO];
  return Object.keys(contemplacao ?? {}).length > 0;
}
