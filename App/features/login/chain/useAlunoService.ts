import {avaApi} from '@/api/ava/AvaApi';

/**
 * Gets the kind of student from the server of the learning environment. The login gets it from the main server
 * instead.
 */
export function useAlunoService() {
  const {getTipoAluno} = avaApi();
  return {getTipoAluno};
}
