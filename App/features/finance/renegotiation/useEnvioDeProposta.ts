import type {PropostaRenegociacao, RespostaProposta} from '../../../api/ead/acordoOnlineTypes';
import {useOperation} from '../../../core/hooks/operations';
import {isRegistro} from '../../../core/http/registros';
import type {ApiResponse, SuccessfulResponse} from '../../../core/http/types';
import {useGlobalContextService} from '../../../core/session/GlobalContextProvider';
import {naSessao} from '../../../core/session/naSessao';
import type {RenegociacaoService} from './createRenegociacaoService';
import {propostaNoAparelho} from './propostaNoAparelho';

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

/** An empty answer tells nothing. */
const isAceite = (answer: ApiResponse<RespostaProposta>): answer is SuccessfulResponse<RespostaProposta> =>
  answer.ok && Boolean(answer.data?.marelva || answer.data?.boleto?.length || answer.data?.msg);

const mensagemDa = ({data}: ApiResponse): string =>
  String((isRegistro(data) && (data as RespostaProposta).message) || FALHA_DA_PROPOSTA);

/**
 * One agreement for one confirmation: where no answer tells what became of a proposal, the debt data do, and nothing is
 * sent again before they have been asked.
 */
export function useEnvioDeProposta({gerarProposta, buscarDadosRenegociacao}: RenegociacaoService) {
  const {cdUsuario = ''} = useGlobalContextService();
  // It outlives the screen: whoever opens another one meanwhile makes no second agreement there.
  const {isRunning: flGerando, once} = useOperation('proposta de acordo');

  async function enviar(proposta: PropostaRenegociacao): Promise<Desfecho> {
    const isCurrent = naSessao();
    const noAparelho = propostaNoAparelho(cdUsuario);
    const naoSeSabe = {flAceita: false, mensagem: FALHA_DA_PROPOSTA} as const;
    /** Nothing where that can't be found out. */
    const existeAcordo = async (): Promise<boolean | undefined> => {
      if (!isCurrent()) return undefined;
      const {ok, data} = await buscarDadosRenegociacao();
      return ok ? Boolean(data?.atendimento_boleto_a_pagar?.has) : undefined;
    };
    const feita = async (resposta?: RespostaProposta): Promise<Desfecho> => {
      await noAparelho.esquecer();
      return {flAceita: true, resposta};
    };

    if (await noAparelho.isEmAberto()) {
      const flExiste = await existeAcordo();
      if (flExiste) return feita();
      if (flExiste === undefined) return naoSeSabe;
    }
    await noAparelho.anotar();
    // The next student's token would make it that one's agreement.
    if (!isCurrent()) return naoSeSabe;
    const answer = await gerarProposta(proposta);
    if (isAceite(answer)) return feita(answer.data);
    if (isRecusa(answer)) await noAparelho.esquecer();
    else if (await existeAcordo()) return feita();
    return {flAceita: false, mensagem: mensagemDa(answer), answer};
  }

  return {
    flGerando,
    /** Resolves with nothing while another proposal of this student is on its way. */
    enviar: (proposta: PropostaRenegociacao) => once(() => enviar(proposta)),
  };
}
