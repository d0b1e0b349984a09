import type {
  DadosRenegociacao,
  PropostaRenegociacao,
  RespostaProposta,
} from '../../../api/ead/acordoOnlineTypes';
import type {Codigo} from '../../../api/types';
import {useOperation} from '../../../core/hooks/operations';
import {useHoldScreen} from '../../../core/hooks/useHoldScreen';
import {useSend} from '../../../core/hooks/useSend';
import {type Desfecho, envioUnico} from '../../../core/http/envioUnico';
import {ifLoaded} from '../../../core/http/ifLoaded';
import {isDecidido} from '../../../core/http/isDecidido';
import {isRegistro} from '../../../core/http/registros';
import type {ApiResponse} from '../../../core/http/types';
import type {RenegociacaoService} from './createRenegociacaoService';

const FALHA = 'Erro ao gerar proposta';
export const ACORDO_GERADO = 'Seu acordo foi gerado. Para pagar, acesse Financeiro.';

/** By a record alone the debt data tell of the agreement. */
type DesfechoDaProposta = Desfecho<RespostaProposta, Codigo>;

/** An empty answer tells nothing. */
const isAceito = ({ok, data}: ApiResponse<RespostaProposta>) =>
  ok && Boolean(data?.marelva || data?.boleto?.length || data?.msg);

/** The back end has said no: at times in a good answer, with a reason and nothing to pay. */
const isRecusado = (answer: ApiResponse) => (answer.ok ? Boolean(mensagemDe(answer)) : isDecidido(answer));

const mensagemDe = ({data}: ApiResponse) =>
  isRegistro(data) ? (data as RespostaProposta).message : undefined;

export const falhaDaProposta = (answer?: ApiResponse): string =>
  String((answer && mensagemDe(answer)) || FALHA);

/** The agreement that awaits payment, if there is one. */
const aPagar = ({atendimento_boleto_a_pagar: atendimento}: DadosRenegociacao = {}) =>
  atendimento?.has ? [atendimento.id ?? ''] : [];

/** Makes an agreement, whichever screen asks for it: over the same debt there is but one. */
export function useEnvioDeProposta({gerarProposta, buscarDadosRenegociacao}: RenegociacaoService) {
  const {isRunning: flGerando, once} = useOperation('proposta de acordo');
  const {send: enviar, flEnviando} = useSend((proposta: PropostaRenegociacao, divida?: DadosRenegociacao) =>
    once((): Promise<DesfechoDaProposta> =>
      envioUnico({
        chave: 'proposta de acordo',
        enviar: () => gerarProposta(proposta),
        antes: divida && aPagar(divida),
        procurar: () => ifLoaded(buscarDadosRenegociacao(), aPagar),
        isAceito,
        isRecusado,
      }),
    ),
  );
  const tellIfAway = useHoldScreen(flEnviando);

  return {
    flGerando,
    /** `divida`: the debt data as they stood before, where the screen has them. */
    enviar: async (proposta: PropostaRenegociacao, divida?: DadosRenegociacao): Promise<DesfechoDaProposta> =>
      // Another one is on its way, or the student has gone: nothing is to be said here.
      (await enviar(proposta, divida)) ?? {fim: 'incerto'},
    tellIfAway,
  };
}
