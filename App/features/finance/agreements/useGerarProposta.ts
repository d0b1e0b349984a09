/*
 * Sends a proposal and turns the outcome into a log entry and a message for the student.
 * `useEnvioDeProposta` does the sending and takes the two outcomes as `ifSent` and `ifFailed`.
 * Only success supplies a next step, which replaces the current screen, so going back doesn't
 * return to the proposal.
 */
import type {DadosRenegociacao, PropostaRenegociacao, RespostaProposta} from '@/api/ead/acordoOnlineTypes';
import type {Codigo} from '@/api/types';
import {dataOf} from '@/core/http/dataOf';
import {replace} from '@/core/navigation/navigate';
import type {RenegociacaoService} from '../renegotiation/createRenegociacaoService';
import {ACORDO_GERADO, useEnvioDeProposta} from '../renegotiation/useEnvioDeProposta';
import {acordoOnlineLog} from './acordoOnlineLog';

interface Opcoes {
  service: RenegociacaoService;
  divida?: DadosRenegociacao;
  /** Only for the usage log. */
  codInscrito?: Codigo | null;
}

export function useGerarProposta({service, divida, codInscrito}: Opcoes) {
  const {send, flEnviando: flGerando} = useEnvioDeProposta(service, {
    ifSent({answer}) {
      acordoOnlineLog.gerouProposta(codInscrito);
      // `ACORDO_GERADO` stands in if the answer or its `msg` is missing.
      return {
        message: ['Sucesso!', String((answer && dataOf(answer)?.msg) ?? ACORDO_GERADO)],
        next: () => replace('FinanceiroScreen'),
      };
    },
    ifFailed({answer: {problem, data} = {}}) {
      acordoOnlineLog.erroGerarProposta(codInscrito, problem ?? '');
      const {errors} = (data ?? {}) as RespostaProposta;
      // Only the first error is shown; `||` makes an empty message fall back to the general text
      // too.
      return {message: ['Ocorreu um erro!', errors?.[0]?.message || 'Não foi possível gerar o acordo']};
    },
  });
  return {gerarProposta: (proposta: PropostaRenegociacao) => send(proposta, divida), flGerando};
}
