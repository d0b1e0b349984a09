import dayjs from 'dayjs';

import {contaProfessor} from '../../../api/gateway/contaProfessor';
import {useGatewayApi} from '../../../api/gateway/GatewayApi';
import type {DisciplinaMomentosAbertos, RegistroFrequenciaAluno} from '../../../api/gateway/frequenciaTypes';

/** The attendance of classes. Each call signs in afresh with the app's own account; the token is kept nowhere. */
export function useProfessorService() {
  const {postProfessorAuth, getDisciplinasMatriculadas, getProfessorAulaDada, postRegistraFrequenciaAluno} =
    useGatewayApi();
  const autenticar = async () => {
    const answer = await postProfessorAuth(contaProfessor);
    return answer.ok ? answer.data?.token : undefined;
  };
  return {
    buscarDisciplinasMatriculadas: async (cdUsuario: string) =>
      getDisciplinasMatriculadas(cdUsuario, await autenticar()),
    /** Today's class of a subject. */
    getAulaDada: async (
      {ano, semestre, cdDisciplina, cdTurma}: DisciplinaMomentosAbertos,
      cdUsuario: string,
    ) => {
      const token = await autenticar();
      const consulta = {
        ano,
        disciplina: cdDisciplina,
        turma: cdTurma,
        semestre,
        // The day on the phone's calendar: evening classes are tomorrow's in UTC.
        dataAula: dayjs().format('YYYY-MM-DD'),
        aluno: cdUsuario,
      };
      return getProfessorAulaDada(consulta, token);
    },
    /** Sends nothing when `isCurrent` says, after the sign-in, that another student uses the phone by now. */
    registrarPresenca: async (registro: RegistroFrequenciaAluno, isCurrent: () => boolean) => {
      const token = await autenticar();
      return isCurrent() ? postRegistraFrequenciaAluno(registro, token) : undefined;
    },
  };
}
