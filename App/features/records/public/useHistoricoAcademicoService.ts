import {useMainApi} from '@/api/main/MainApi';

export function useHistoricoAcademicoService() {
  const {
    getHistoricoAcademicoDisciplinasConcluidas: getHistoricoAcademico,
    getDadosGeraisECadastrais,
    getConteudoHistoricoAcademico,
  } = useMainApi();
  return {getHistoricoAcademico, getDadosGeraisECadastrais, getConteudoHistoricoAcademico};
}
