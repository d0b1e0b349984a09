import {useRef} from 'react';

import type {PropostaRenegociacao, RespostaProposta} from '../../../api/ead/acordoOnlineTypes';
import {isRegistro} from '../../../core/http/registros';
import type {ApiResponse} from '../../../core/http/types';
import type {RenegociacaoService} from './createRenegociacaoService';

export const FALHA_DA_PROPOSTA = 'Erro ao gerar proposta';

type Desfecho =
  /** Without an answer of its own when only the debt data tell of the agreement. */
  {flAceita: true; resposta?: RespostaProposta} | {flAceita: false; mensagem: string; answer?: ApiResponse};

/** The back end has read the proposal and said no: at times in a good answer, with a reason and nothing to pay. */
function isRecusa({status = 0, data}: ApiResponse): boolean {
  if (!isRegistro(data)) return false;
  const {message, boleto, marelva} = data as RespostaProposta;
  return status >= 400 ? status < 500 : Boolean(message) && !marelva && !boleto?.length;
}

const mensagemDa = ({data}: ApiResponse): string =>
  String((isRegistro(data) && (data as RespostaProposta).message) || FALHA_DA_PROPOSTA);

/**
 * One agreement for one confirmation: when an answer gets lost, the debt data tell whether the agreement was made, and
 * nothing is sent again before they have.
 */
export function useEnvioDeProposta({gerarProposta, buscarDadosRenegociacao}: RenegociacaoService) {
  const flEmDuvida = useRef(false);

  async function existeAcordo(): Promise<boolean> {
    const {ok, data} = await buscarDadosRenegociacao();
    flEmDuvida.current = !ok;
    return ok && Boolean(data?.atendimento_boleto_a_pagar?.has);
  }

  return async (proposta: PropostaRenegociacao): Promise<Desfecho> => {
    if (flEmDuvida.current) {
      if (await existeAcordo()) return {flAceita: true};
      if (flEmDuvida.current) return {flAceita: false, mensagem: FALHA_DA_PROPOSTA};
    }
    const answer = await gerarProposta(proposta);
    const recusa = {flAceita: false, mensagem: mensagemDa(answer), answer} as const;
    if (isRecusa(answer)) return recusa;
    if (answer.ok) return {flAceita: true, resposta: answer.data};
    return (await existeAcordo()) ? {flAceita: true} : recusa;
  };
}
