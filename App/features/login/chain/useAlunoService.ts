import {useAvaApi} from '../../../api/ava/AvaApi';

/** The kind of student as the learning environment knows it; the login takes the main gateway's. */
export function useAlunoService() {
  const {getTipoAluno} = useAvaApi();
  return {getTipoAluno};
}
