import {useMainApi} from '../../../api/main/MainApi';

/** The student's record and the subjects that he has completed. */
export function useHistoricoAcademicoService() {
  const {
    getHistoricoAcademicoDisciplinasConcluidas: getHistoricoAcademico,
    getDadosGeraisECadastrais,
    getConteudoHistoricoAcademico,
  } = useMainApi();
  return {getHistoricoAcademico, getDadosGeraisECadastrais, getConteudoHistoricoAcademico};
}
