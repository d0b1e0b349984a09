import {path, raw} from '../../../core/http/path';
import type {ApiClient} from '../../../core/http/types';
import {ApiPrefixes} from '../../../core/settings/ApiPrefixes';
import type {Codigo} from '../../types';
import type {ItemDisciplina} from '../ambiente/disciplinasTypes';
import type {
  AtividadeComplementar,
  BoletimEad,
  BoletimPresencial,
  CertificadoPsicometrico,
  ConsultaFrequenciaEad,
  DetalheBoletimEad,
  DetalheBoletimTeluma,
  DisciplinaHistorico,
  DisciplinaMatriz,
  DisciplinaPendente,
  FrequenciaEad,
  FrequenciaPresencialAula,
  FrequenciaPresencialDisciplina,
  ItemAvaliativoHistorico,
  ResumoFrequenciaEad,
} from './notasTypes';

const lyceum = raw(ApiPrefixes.lyceumBaseApi);

/** Grades, attendance and the academic history. */
export const notasEndpoints = (api: ApiClient) => ({
  /** The report card: one row a subject. */
  getNotasEad: () => api.get<BoletimEad[]>(path`${lyceum}/disciplina/boletim`),
  getNotasDetalhes: (disciplina: string, ano: Codigo, semestre: Codigo) =>
    api.get<DetalheBoletimEad[]>(
      path`${lyceum}/disciplina/boletim_detalhe_boletim/${disciplina}/${ano}/${semestre}`,
    ),
  getNotasPresencial: (cdCurso: string) =>
    api.get<BoletimPresencial[]>(path`${lyceum}/disciplina/boletim_detalhe_boletim_presencial/${cdCurso}`),
  getNotasTeluma: (disciplina: string) =>
    api.get<DetalheBoletimTeluma[]>(path`${lyceum}/disciplina/boletim_detalhe_boletim_teluma/${disciplina}`),

  getHistoricoAcademicoDisciplinasConcluidas: () =>
    api.get<DisciplinaHistorico[]>(path`${lyceum}/disciplina/historico_academico`),
  getConteudoHistoricoAcademico: (disciplina: string, ano: Codigo, semestre: Codigo) =>
    api.get<ItemAvaliativoHistorico[]>(
      path`${lyceum}/disciplina/boletim_detalhe_historico/${disciplina}/${ano}/${semestre}`,
    ),
  getMatrizCurricular: () => api.get<DisciplinaMatriz[]>(path`${lyceum}/matriz-curricular`),
  getDisciplinasPendentes: () =>
    api.get<DisciplinaPendente[]>(path`${lyceum}/disciplina/disciplinas_pendentes`),
  getDisciplinaDpEspecial: () => api.get<ItemDisciplina[]>(path`${lyceum}/servico-dp-especial`),

  /** One row a subject, or with `nmAcao` "DETALHES" one row an access. */
  getFrequenciaEad: <Linha extends FrequenciaEad | ResumoFrequenciaEad>(consulta: ConsultaFrequenciaEad) =>
    api.post<Linha[]>(path`${lyceum}/frequencia/ead`, consulta),
  frequenciaPresencial: (cdCurso: string) =>
    api.get<FrequenciaPresencialDisciplina[]>(
      path`${lyceum}/frequencia/presencial/informacoes-curso/${cdCurso}`,
    ),
  getFrequenciaPresencial: ({
    ano,
    semestre,
    turma,
    disciplina,
  }: {
    ano: Codigo;
    semestre: Codigo;
    turma: string;
    disciplina: string;
  }) =>
    api.get<FrequenciaPresencialAula[]>(
      path`${lyceum}/frequencia/presencial/lista-frequencia/${ano}/${semestre}/${turma}/${disciplina}`,
    ),

  getListaAtividadeComplementar: () =>
    api.get<AtividadeComplementar[]>(path`${lyceum}/disciplina/atividade-complementar`),
  getCertificadosPiscometrico: () =>
    api.get<CertificadoPsicometrico[]>(path`${lyceum}/certificado-parcial/certificados`),
});
