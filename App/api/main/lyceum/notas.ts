/*
 * Reads grades, academic history, curriculum, attendance and extra activities. Overviews come
 * first and supply the keys for the details: a row's subject, year and term go back into the path
 * of the matching detail call. Distance and on-site courses have separate calls and row types, so
 * the caller must know which kind it is dealing with. The calls give lists, even where they ask
 * about one subject.
 */
import {asList} from '@/core/http/bodies';
import {path, raw} from '@/core/http/path';
import type {ApiClient} from '@/core/http/types';
import {ApiPrefixes} from '@/core/settings/ApiPrefixes';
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

export const notasEndpoints = (api: ApiClient) => ({
  getNotasEad: () => api.get(path`${lyceum}/disciplina/boletim`).then(asList<BoletimEad>),
  // The values come from a `BoletimEad` row and their order is the path's order: subject "X1",
  // 2024 and 1 end in `/X1/2024/1`.
  getNotasDetalhes: (disciplina: string, ano: Codigo, semestre: Codigo) =>
    api
      .get(path`${lyceum}/disciplina/boletim_detalhe_boletim/${disciplina}/${ano}/${semestre}`)
      .then(asList<DetalheBoletimEad>),
  // Asks by course and gets the subjects with their grade columns in one go, so it needs no detail
  // call of the kind above.
  getNotasPresencial: (cdCurso: string) =>
    api
      .get(path`${lyceum}/disciplina/boletim_detalhe_boletim_presencial/${cdCurso}`)
      .then(asList<BoletimPresencial>),
  // Meant for rows of `getNotasPresencial` whose `teluma` is 1; it takes the subject's code, not
  // the course's.
  getNotasTeluma: (disciplina: string) =>
    api
      .get(path`${lyceum}/disciplina/boletim_detalhe_boletim_teluma/${disciplina}`)
      .then(asList<DetalheBoletimTeluma>),

  getHistoricoAcademicoDisciplinasConcluidas: () =>
    api.get(path`${lyceum}/disciplina/historico_academico`).then(asList<DisciplinaHistorico>),
  // Takes the same three keys as `getNotasDetalhes`, but from a `DisciplinaHistorico` row, and
  // reads another path.
  getConteudoHistoricoAcademico: (disciplina: string, ano: Codigo, semestre: Codigo) =>
    api
      .get(path`${lyceum}/disciplina/boletim_detalhe_historico/${disciplina}/${ano}/${semestre}`)
      .then(asList<ItemAvaliativoHistorico>),
  getMatrizCurricular: () => api.get(path`${lyceum}/matriz-curricular`).then(asList<DisciplinaMatriz>),
  getDisciplinasPendentes: () =>
    api.get(path`${lyceum}/disciplina/disciplinas_pendentes`).then(asList<DisciplinaPendente>),
  getDisciplinaDpEspecial: () => api.get(path`${lyceum}/servico-dp-especial`).then(asList<ItemDisciplina>),

  /** One row for each subject or, with "DETALHES", for each time the student has opened a class. */
  getFrequenciaEad: <Linha extends FrequenciaEad | ResumoFrequenciaEad>(consulta: ConsultaFrequenciaEad) =>
    api.post(path`${lyceum}/frequencia/ead`, consulta).then(asList<Linha>),
  frequenciaPresencial: (cdCurso: string) =>
    api
      .get(path`${lyceum}/frequencia/presencial/informacoes-curso/${cdCurso}`)
      .then(asList<FrequenciaPresencialDisciplina>),
  // The keys are the `ANO`, `SEMESTRE`, `TURMA` and `DISCIPLINA` of a row from
  // `frequenciaPresencial`. Named fields keep the two strings from being swapped, and the path
  // puts the subject last, unlike the grade calls.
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
    api
      .get(path`${lyceum}/frequencia/presencial/lista-frequencia/${ano}/${semestre}/${turma}/${disciplina}`)
      .then(asList<FrequenciaPresencialAula>),

  getListaAtividadeComplementar: () =>
    api.get(path`${lyceum}/disciplina/atividade-complementar`).then(asList<AtividadeComplementar>),
  // This path ends in `certificados`; the singular `certificado` is a different call, for partial
  // certificates, in `conclusao.ts`.
  getCertificadosPiscometrico: () =>
    api.get(path`${lyceum}/certificado-parcial/certificados`).then(asList<CertificadoPsicometrico>),
});
