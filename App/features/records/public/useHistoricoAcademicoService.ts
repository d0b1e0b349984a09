import {useMainApi} from '../../../api/main/MainApi';

/** The requests for the student's data and for the subjects that the student has completed. */
export function useHistoricoAcademicoService() {
  const {
    getHistoricoAcademicoDisciplinasConcluidas: getHistoricoAcademico,
    getDadosGeraisECadastrais,
    getConteudoHistoricoAcademico,
  } = useMainApi();
  return {getHistoricoAcademico, getDadosGeraisECadastrais, getConteudoHistoricoAcademico};
}
