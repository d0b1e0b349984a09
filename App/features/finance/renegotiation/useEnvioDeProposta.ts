import type {DadosRenegociacao, PropostaRenegociacao, RespostaProposta} from '@/api/ead/acordoOnlineTypes';
import type {Codigo} from '@/api/types';
import {isRecord} from '@/core/basics/recordsOf';
import {useOperation} from '@/core/hooks/operations';
import {useHoldScreen} from '@/core/hooks/useHoldScreen';
import {useSend} from '@/core/hooks/useSend';
import {ifLoaded} from '@/core/http/ifLoaded';
import {isDecided} from '@/core/http/isDecided';
import {type Outcome, sendOnce} from '@/core/http/sendOnce';
import type {ApiResponse} from '@/core/http/types';
import type {RenegociacaoService} from './createRenegociacaoService';

const FALHA = 'Erro ao gerar proposta';
export const ACORDO_GERADO = 'Seu acordo foi gerado. Para pagar, acesse Financeiro.';

/**
 * The outcome of a proposal. If the server's answer was lost, `answer` is missing, and `record` is the number of the
 * agreement that was found in the debt data.
 */
type DesfechoDaProposta = Outcome<RespostaProposta, Codigo>;

/**
 * Whether the answer confirms the agreement. If the answer is successful but empty, it isn't known whether the
 * agreement was made.
 */
const isAceito = ({ok, data}: ApiResponse<RespostaProposta>) =>
  ok && Boolean(data?.marelva || data?.boleto?.length || data?.msg);

/**
 * Whether the back end has certainly refused the proposal. Some refusals arrive as a successful answer with a
 * `message` and no charge.
 */
const isRecusado = (answer: ApiResponse) => (answer.ok ? Boolean(mensagemDe(answer)) : isDecided(answer));

const mensagemDe = ({data}: ApiResponse) => (isRecord(data) ? (data as RespostaProposta).message : undefined);

export const falhaDaProposta = (answer?: ApiResponse): string =>
  String((answer && mensagemDe(answer)) || FALHA);

/** A list with the number of the agreement that awaits payment. The list is empty if there is no such agreement. */
const aPagar = ({atendimento_boleto_a_pagar: atendimento}: DadosRenegociacao = {}) =>
  atendimento?.has ? [atendimento.id ?? ''] : [];

/**
 * Sends a proposal and never makes two agreements about the same debt, even if different screens send one. If the
 * server's answer is lost, the debt data tell whether an agreement has been made.
 */
export function useEnvioDeProposta({gerarProposta, buscarDadosRenegociacao}: RenegociacaoService) {
  const {isRunning: flGerando, once} = useOperation('proposta de acordo');
  const {send, flEnviando} = useSend((proposta: PropostaRenegociacao, divida?: DadosRenegociacao) =>
    once((): Promise<DesfechoDaProposta> =>
      sendOnce({
        key: 'proposta de acordo',
        send: () => gerarProposta(proposta),
        recordsBefore: divida && aPagar(divida),
        findRecords: () => ifLoaded(buscarDadosRenegociacao(), aPagar),
        isAccepted: isAceito,
        isRefused: isRecusado,
      }),
    ),
  );
  const tellIfAway = useHoldScreen(flEnviando);

  return {
    flGerando,
    /**
     * `divida` is the debt data that the screen loaded before. It shows whether an agreement existed already, so that
     * this agreement isn't taken for the new one.
     */
    enviar: async (proposta: PropostaRenegociacao, divida?: DadosRenegociacao): Promise<DesfechoDaProposta> =>
      // `send` gives undefined if it has sent nothing, because another proposal is being sent or the student has
      // left. The screens must show no message then. They show none for "incerto", so this outcome is used here, too.
      (await send(proposta, divida)) ?? {end: 'incerto'},
    tellIfAway,
  };
}
