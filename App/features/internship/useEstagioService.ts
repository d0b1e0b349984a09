/*
 * Gathers the requests of the internship feature: the main API serves internships and
 * questionnaires, the gateway serves attendance and progress. Saving and finishing attendance go
 * through `wrapperToken`, which signs in anew for each call and hands the token to the request.
 * The lookups of attendance and progress are passed on unwrapped, so that step is left to their
 * callers.
 */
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

/** The server of the teachers' app records the attendance, and needs a sign-in of its own. */
export function useEstagioService() {
  const {getListaEstagio, getListaQuestionariosAvaliativos, getQuestionarioAvaliativo} = mainApi();
  const frequencia = frequenciaApi();

  const gerarTokenMS = () => frequencia.postProfessorAuth(contaProfessor);

  // Runs `fn` only if the sign-in succeeded and the session is still the one it began in.
  // Otherwise it resolves with a 401 answer built here, so callers can handle both cases like a
  // failed request.
  async function wrapperToken<T>(fn: (token: Token) => Promise<ApiResponse<T>>): Promise<ApiResponse<T>> {
    // Captured before the sign-in, since afterwards it could already belong to the next session.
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
    /** `dtFrequencia` is like "09/03/2026". Without it the answer contains all days of the contract. */
    buscarFrequenciaExistente: frequencia.getFrequenciaDoAluno,
    buscarEvolucaoEstagio: frequencia.getEvolucaoEstagio,
    /** Also corrects a day. */
    salvarFrequencia: (envio: EnvioFrequenciaEstagio) =>
      wrapperToken(token => frequencia.postFrequenciaEstagio(token, envio)),
    finalizarFrequencia: (envio: EnvioFrequenciaEstagio) =>
      wrapperToken(token => frequencia.postFinalizarEstagio(token, envio)),
    calcularDistanciaGeolocalizacao: distanciaEmMetros,
  };
}
