import dayjs from 'dayjs';

import {contaProfessor} from '@/api/gateway/contaProfessor';
import type {DisciplinaMomentosAbertos, RegistroFrequenciaAluno} from '@/api/gateway/frequenciaTypes';
import {gatewayApi} from '@/api/gateway/GatewayApi';
import type {FailedResponse} from '@/core/http/types';

/**
 * The requests about attendance in class. The app signs in with its own account before each request, and doesn't
 * store the token.
 */
export function useProfessorService() {
  const {postProfessorAuth, getDisciplinasMatriculadas, getProfessorAulaDada, postRegistraFrequenciaAluno} =
    gatewayApi();
  /**
   * Signs in and then sends the request. If the sign-in is refused, the request is sent without a token, because the
   * answer to the request tells what is wrong. If the sign-in gets no answer, the request isn't sent, because the
   * student would have to wait for a second timeout.
   */
  const comToken = async <T>(pedir: (token?: string) => Promise<T>): Promise<T | FailedResponse> => {
    const {ok, status, data} = await postProfessorAuth(contaProfessor);
    if (!status) return {ok: false, status: 401, problem: 'NOT_SIGNED_IN'};
    return pedir(ok ? data?.token : undefined);
  };
  return {
    buscarDisciplinasMatriculadas: (cdUsuario: string) =>
      comToken(token => getDisciplinasMatriculadas(cdUsuario, token)),
    /** Today's class of a subject. */
    getAulaDada: ({ano, semestre, cdDisciplina, cdTurma}: DisciplinaMomentosAbertos, cdUsuario: string) => {
      const consulta = {
        ano,
        disciplina: cdDisciplina,
        turma: cdTurma,
        semestre,
        // The date on the phone's calendar. In UTC an evening class would already belong to the next day.
        dataAula: dayjs().format('YYYY-MM-DD'),
        aluno: cdUsuario,
      };
      return comToken(token => getProfessorAulaDada(consulta, token));
    },
    /**
     * Registers the student's presence. Before that it may have to get a new token for the attendance service, which
     * takes time. If `isCurrent` gives false then, nothing is sent, because another student may be using the phone by
     * now.
     */
    registrarPresenca: (registro: RegistroFrequenciaAluno, isCurrent: () => boolean) =>
      comToken(async token => (isCurrent() ? postRegistraFrequenciaAluno(registro, token) : undefined)),
  };
}
