/*
 * Narrows the main API to the calls for the academic record, one of them under a shorter name.
 */
import {mainApi} from '@/api/main/MainApi';

export function useHistoricoAcademicoService() {
  const {
    getHistoricoAcademicoDisciplinasConcluidas: getHistoricoAcademico,
    getDadosGeraisECadastrais,
    getConteudoHistoricoAcademico,
  } = mainApi();
  return {getHistoricoAcademico, getDadosGeraisECadastrais, getConteudoHistoricoAcademico};
}
