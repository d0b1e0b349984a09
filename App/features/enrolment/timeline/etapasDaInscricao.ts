/*
 * Builds the list of timeline steps for one enrolment. The course code decides which steps there
 * are and in what order, and the campaigns decide whether the first fee is free. What was read
 * about the applicant is then copied into each step, so that a step can judge its look by the
 * state of the others.
 */
import type {InscricaoCaptacao} from '@/api/gateway/candidatoTypes';
import type {CampanhaAtiva} from '@/api/gateway/captacaoTypes';
import {Colors} from '@/theme/Colors';
import type {EtapaTimelineCaptacao, IdEtapa} from './EtapaTimelineCaptacao';
import type {SituacaoLida} from './SituacaoLida';

type Curso = Pick<InscricaoCaptacao, 'cdCurso'>;

const etapas: Record<IdEtapa, {title: string; lineColor: string}> = {
  INTRO: {title: ' ', lineColor: Colors.transparent},
  VEST: {title: 'Realizar o Vestibular', lineColor: Colors.amber},
  COMP_VINC: {title: 'Comprovante de vínculo', lineColor: Colors.amber},
  APROV: {title: 'Aproveitamento de Disciplina', lineColor: Colors.amber50},
  PGTO: {title: '1ª Mensalidade', lineColor: Colors.amber50},
  ALUNO_MAT: {title: 'Quase lá :)', lineColor: Colors.amber50},
};
const MENSALIDADE_GRATUITA = 'Campanha 1º mensalidade GRATUITA';

export const isSegurancaPublica = ({cdCurso}: Curso): boolean => cdCurso === 'EGRAD_SEP';

const isCursosSemVestibular = ({cdCurso}: Curso): boolean => /EPRO_|ETEC_|EPOS_/.test(cdCurso ?? '');

/**
 * Just the first campaign counts. A course without an exam never gets the free fee, nor does an
 * enrolment without a course code.
 */
const isMensalidadeGratuita = (curso: Curso, campanhas: CampanhaAtiva[] | undefined): boolean =>
  campanhas?.[0]?.dsCampanha === 'TROTE_DO_BEM' && !!curso.cdCurso && !isCursosSemVestibular(curso);

function idsDasEtapas(curso: Curso): IdEtapa[] {
  if (isCursosSemVestibular(curso)) return ['PGTO'];
  return isSegurancaPublica(curso)
    ? ['INTRO', 'VEST', 'COMP_VINC', 'APROV', 'PGTO', 'ALUNO_MAT']
    : ['INTRO', 'VEST', 'APROV', 'PGTO', 'ALUNO_MAT'];
}

export function etapasDaInscricao(
  inscricao: Curso,
  {flVestibular, dadosAproveitamento, flPedindoAproveitamento, ...lida}: SituacaoLida,
  campanhas: CampanhaAtiva[] | undefined,
): EtapaTimelineCaptacao[] {
  const flGratuita = isMensalidadeGratuita(inscricao, campanhas);
  const situacao = {
    ...lida,
    isSegurancaPublica: isSegurancaPublica(inscricao),
    flCampanhasConsultadas: !!campanhas,
    flPrimeiraMensalidadeGratuita: flGratuita,
  };
  const proprio: Partial<Record<IdEtapa, Partial<EtapaTimelineCaptacao>>> = {
    VEST: {flVestibular, flConcluido: lida.flVestibularPendente === false},
    APROV: {dadosAproveitamento, flAproveitamento: flPedindoAproveitamento},
    PGTO: flGratuita ? {title: MENSALIDADE_GRATUITA} : undefined,
  };
  // Later spreads win: a step's own values replace the shared ones, and the campaign title
  // replaces the usual one.
  return idsDasEtapas(inscricao).map(id => ({id, ...etapas[id], ...situacao, ...proprio[id]}));
}
