import {contaProfessor} from '@/api/gateway/contaProfessor';
import type {EnvioFrequenciaEstagio} from '@/api/gateway/frequenciaTypes';
import {GatewayApi} from '@/api/gateway/GatewayApi';
import {ProfessorBffBaseApi} from '@/api/gateway/ProfessorBffBaseApi';
import {mainApi} from '@/api/main/MainApi';
import {once} from '@/api/once';
import type {ApiResponse} from '@/core/http/types';
import {captureSession} from '@/core/session/captureSession';
import {distanciaEmMetros} from './distanciaEmMetros';

type Token = string | undefined;

const frequenciaApi = once(() => GatewayApi.create(ProfessorBffBaseApi));

/**
 * The requests of the internship screens. Attendance is recorded by the server of the teachers' app. For requests to
 * that server the app first signs in with an account of its own (`wrapperToken`).
 */
export function useEstagioService() {
  const {getListaEstagio, getListaQuestionariosAvaliativos, getQuestionarioAvaliativo} = mainApi();
  const frequencia = frequenciaApi();

  const gerarTokenMS = () => frequencia.postProfessorAuth(contaProfessor);

  /**
   * Signs in with the app's own account and then calls `fn` with the token. If the sign-in fails, `fn` isn't called
   * and the answer is a refusal with an explanation in `message`.
   */
  async function wrapperToken<T>(fn: (token: Token) => Promise<ApiResponse<T>>): Promise<ApiResponse<T>> {
    const isCurrent = captureSession();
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
    /** `dtFrequencia` is a date like "09/03/2026". Without it the answer contains all days of the contract. */
    buscarFrequenciaExistente: frequencia.getFrequenciaDoAluno,
    buscarEvolucaoEstagio: frequencia.getEvolucaoEstagio,
    /** Clocks the student in, or corrects a day. */
    salvarFrequencia: (envio: EnvioFrequenciaEstagio) =>
      wrapperToken(token => frequencia.postFrequenciaEstagio(token, envio)),
    finalizarFrequencia: (envio: EnvioFrequenciaEstagio) =>
      wrapperToken(token => frequencia.postFinalizarEstagio(token, envio)),
    calcularDistanciaGeolocalizacao: distanciaEmMetros,
  };
}
