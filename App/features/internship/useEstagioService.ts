import {contaProfessor} from '../../api/gateway/contaProfessor';
import type {EnvioFrequenciaEstagio} from '../../api/gateway/frequenciaTypes';
import {GatewayApi} from '../../api/gateway/GatewayApi';
import {ProfessorBffBaseApi} from '../../api/gateway/ProfessorBffBaseApi';
import {useMainApi} from '../../api/main/MainApi';
import {once} from '../../api/once';
import type {ApiResponse} from '../../core/http/types';
import {naSessao} from '../../core/session/naSessao';
import {distanciaEmMetros} from './distanciaEmMetros';

type Token = string | undefined;

const useFrequenciaApi = once(() => GatewayApi.create(ProfessorBffBaseApi));

/**
 * All that the internship screens ask for. Attendance lies in the teachers' app: whoever calls it signs in first, with
 * the app's own account (`wrapperToken`).
 */
export function useEstagioService() {
  const {getListaEstagio, getListaQuestionariosAvaliativos, getQuestionarioAvaliativo} = useMainApi();
  const frequencia = useFrequenciaApi();

  const gerarTokenMS = () => frequencia.postProfessorAuth(contaProfessor);

  /** Without a sign-in nothing is sent: that counts as a refusal, whose `message` says so. */
  async function wrapperToken<T>(fn: (token: Token) => Promise<ApiResponse<T>>): Promise<ApiResponse<T>> {
    const isCurrent = naSessao();
    const signIn = await gerarTokenMS();
    if (signIn.ok && isCurrent()) return fn(signIn.data?.token);
    return {
      ok: false,
      status: 401,
      problem: 'NOT_SIGNED_IN',
      data: {message: 'Falha ao buscar os dados da frequência.'},
    };
  }

  return {
    buscarEstagios: getListaEstagio,
    buscarListaQuestionariosAvaliativos: getListaQuestionariosAvaliativos,
    buscarQuestionarioAvaliativo: getQuestionarioAvaliativo,
    gerarTokenMS,
    wrapperToken,
    /** `dtFrequencia` is "dd/MM/yyyy"; without it come all days of the contract. */
    buscarFrequenciaExistente: frequencia.getFrequenciaDoAluno,
    buscarEvolucaoEstagio: frequencia.getEvolucaoEstagio,
    /** Starts a day, or corrects one. */
    salvarFrequencia: (envio: EnvioFrequenciaEstagio) =>
      wrapperToken(token => frequencia.postFrequenciaEstagio(token, envio)),
    finalizarFrequencia: (envio: EnvioFrequenciaEstagio) =>
      wrapperToken(token => frequencia.postFinalizarEstagio(token, envio)),
    calcularDistanciaGeolocalizacao: distanciaEmMetros,
  };
}
