import {useAvaApi} from '../../../api/ava/AvaApi';

/** Gets the kind of student from the learning environment. The login gets it from the main gateway instead. */
export function useAlunoService() {
  const {getTipoAluno} = useAvaApi();
  return {getTipoAluno};
}
