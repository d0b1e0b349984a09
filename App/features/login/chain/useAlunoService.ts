import {avaApi} from '@/api/ava/AvaApi';

/** The login gets the kind of student from the main server instead. */
export function useAlunoService() {
  const {getTipoAluno} = avaApi();
  return {getTipoAluno};
}
