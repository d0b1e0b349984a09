import dayjs from 'dayjs';

import {contaProfessor} from '@/api/gateway/contaProfessor';
import type {DisciplinaMomentosAbertos, RegistroFrequenciaAluno} from '@/api/gateway/frequenciaTypes';
import {gatewayApi} from '@/api/gateway/GatewayApi';
import type {FailedResponse} from '@/core/http/types';

export function useProfessorService() {
  const {postProfessorAuth, getDisciplinasMatriculadas, getProfessorAulaDada, postRegistraFrequenciaAluno} =
    gatewayApi();
  // If the sign-in is refused, the request's own answer tells what is wrong. If the sign-in gets no answer, the
  // request isn't sent, because the student would have to wait for a second timeout.
  const comToken = async <T>(pedir: (token?: string) => Promise<T>): Promise<T | FailedResponse> => {
    const {ok, status, data} = await postProfessorAuth(contaProfessor);
    if (!status) return {ok: false, status: 401, problem: 'NOT_SIGNED_IN'};
    return pedir(ok ? data?.token : undefined);
  };
  return {
    buscarDisciplinasMatriculadas: (cdUsuario: string) =>
      comToken(token => getDisciplinasMatriculadas(cdUsuario, token)),
    getAulaDada: ({ano, semestre, cdDisciplina, cdTurma}: DisciplinaMomentosAbertos, cdUsuario: string) => {
      const consulta = {
        ano,
        disciplina: cdDisciplina,
        turma: cdTurma,
        semestre,
        // On the phone's calendar: in UTC an evening class would already belong to the next day.
        dataAula: dayjs().format('YYYY-MM-DD'),
        aluno: cdUsuario,
      };
      return comToken(token => getProfessorAulaDada(consulta, token));
    },
    // Another student may have begun to use the phone during the app's sign-in.
    registrarPresenca: (registro: RegistroFrequenciaAluno, isCurrent: () => boolean) =>
      comToken(async token => (isCurrent() ? postRegistraFrequenciaAluno(registro, token) : undefined)),
  };
}
