import type {DadosRenegociacao} from '@/api/ead/acordoOnlineTypes';
import {acaoDaCarteira, TIPO_CONTEMPLACAO} from '../renegotiation/carteira';

/**
 * Whether the finance screen opens its tab for negotiating by itself, because the university offers the student an
 * agreement. If an earlier agreement awaits payment or the debt data lists open charges (`boletos`), the tab with the
 * charges stays open instead.
 */
export function temRenegociacao(dados: DadosRenegociacao): boolean {
  if (dados.atendimento_boleto_a_pagar?.has || dados.boletos?.length) return false;
  const acao = acaoDaCarteira(dados);
  const contemplacao = acao && dados.contemplacoes?.[acao.id]?.[TIPO_CONTEMPLACAO];
  return Object.keys(contemplacao ?? {}).length > 0;
}
