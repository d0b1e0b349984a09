import {useEffect} from 'react';

import type {DadosRenegociacao, PropostaRenegociacao, RespostaProposta} from '@/api/ead/acordoOnlineTypes';
import type {Codigo} from '@/api/types';
import {useWhenOnTop} from '@/core/hooks/useWhenOnTop';
import {operations} from '@/core/hooks/operations';
import {withinSession} from '@/core/session/withinSession';
import {isRecord} from '@/core/basics/recordsOf';
import {type Endings, useSendAndTell} from '@/core/hooks/useSendAndTell';
import {ifLoaded} from '@/core/http/ifLoaded';
import {isDecided} from '@/core/http/isDecided';
import {type Outcome, sendOnce} from '@/core/http/sendOnce';
import type {ApiResponse} from '@/core/http/types';
import type {RenegociacaoService} from './createRenegociacaoService';

const PROPOSTA = 'proposta de acordo';
const FALHA = 'Erro ao gerar proposta';
export const ACORDO_GERADO = 'Seu acordo foi gerado. Para pagar, acesse Financeiro.';

/** After a lost answer, `record` is the number of the agreement that was found in the debt data. */
type DesfechoDaProposta = Outcome<RespostaProposta, Codigo>;

/** After a successful but empty answer nobody knows whether the agreement was made. */
const isAceito = ({ok, data}: ApiResponse<RespostaProposta>) =>
  ok && Boolean(data?.marelva || data?.boleto?.length || data?.msg);

/** Some refusals arrive as a successful answer with a `message` and no charge. */
const isRecusado = (answer: ApiResponse) => (answer.ok ? Boolean(mensagemDe(answer)) : isDecided(answer));

const mensagemDe = ({data}: ApiResponse) => (isRecord(data) ? (data as RespostaProposta).message : undefined);

export const falhaDaProposta = (answer?: ApiResponse): string =>
  String((answer && mensagemDe(answer)) || FALHA);

const aPagar = ({atendimento_boleto_a_pagar: atendimento}: DadosRenegociacao = {}) =>
  atendimento?.has ? [atendimento.id ?? ''] : [];

/** A proposal sent before this screen opened may settle the debt that it shows. */
export function usePropostaDeAntes(aoGerar: () => void): void {
  const seguir = useWhenOnTop(aoGerar);
  useEffect(() => {
    if (!operations.isRunning(PROPOSTA)) return;
    void withinSession(operations.ended(PROPOSTA)).then(desfecho => {
      if ((desfecho as DesfechoDaProposta | undefined)?.end === 'enviado') seguir();
    });
  }, [seguir]);
}

type Pedido = [proposta: PropostaRenegociacao, divida: DadosRenegociacao | undefined];

/** All screens share one operation, because a second proposal would make a second agreement. */
export function useEnvioDeProposta(
  {gerarProposta, buscarDadosRenegociacao}: RenegociacaoService,
  endings: Endings<Pedido, DesfechoDaProposta>,
) {
  return useSendAndTell({
    operation: PROPOSTA,
    send: (...[proposta, divida]: Pedido): Promise<DesfechoDaProposta> =>
      sendOnce({
        key: PROPOSTA,
        send: () => gerarProposta(proposta),
        recordsBefore: divida && aPagar(divida),
        findRecords: () => ifLoaded(buscarDadosRenegociacao(), aPagar),
        isAccepted: isAceito,
        isRefused: isRecusado,
      }),
    ...endings,
  });
}
