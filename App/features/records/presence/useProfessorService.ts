import dayjs from 'dayjs';

import {contaProfessor} from '../../../api/gateway/contaProfessor';
import {useGatewayApi} from '../../../api/gateway/GatewayApi';
import type {DisciplinaMomentosAbertos, RegistroFrequenciaAluno} from '../../../api/gateway/frequenciaTypes';
import type {FailedResponse} from '../../../core/http/types';

/** The attendance of classes. Each call signs in afresh with the app's own account; the token is kept nowhere. */
export function useProfessorService() {
  const {postProfessorAuth, getDisciplinasMatriculadas, getProfessorAulaDada, postRegistraFrequenciaAluno} =
    useGatewayApi();
  /** After a refused sign-in the call is judged by its own answer. After silence none goes out, to wait as long again. */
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
        // The day on the phone's calendar: evening classes are tomorrow's in UTC.
        dataAula: dayjs().format('YYYY-MM-DD'),
        aluno: cdUsuario,
      };
      return comToken(token => getProfessorAulaDada(consulta, token));
    },
    /** Sends nothing when `isCurrent` says, after the sign-in, that another student uses the phone by now. */
    registrarPresenca: (registro: RegistroFrequenciaAluno, isCurrent: () => boolean) =>
      comToken(async token => (isCurrent() ? postRegistraFrequenciaAluno(registro, token) : undefined)),
  };
}
