import {useAvaApi} from '../../../api/ava/AvaApi';

/**
 * Gets the kind of student from the server of the learning environment. The login doesn't use this function, but gets
 * the kind of student from the main server.
 */
export function useAlunoService() {
  const {getTipoAluno} = useAvaApi();
  return {getTipoAluno};
}
