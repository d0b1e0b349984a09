import type {Codigo, Texto} from '../types';

/**
 * A student's attempt at an online exam with its schedule. Times are texts "HH:MM:SS"; a time not yet spent is
 * "00:00:00".
 */
export interface InfoAgendamentoAvaliacao {
  idQuestionarioAluno: Codigo;
  idQuestionario: Codigo;
  /** "NAO_DISPONIVEL", "LIBERADO", "NAO_LIBERADO", "EM_ANDAMENTO" or "FINALIZADO". */
  dsStatusAvaliacao?: Texto;
  nrTempoIniciar?: Texto;
  nrTempoFinalizar?: Texto;
  nrTolerancia?: Texto;
  nrTempoDecorrido?: Texto;
  /** Minutes. */
  nrTempoPermanencia?: number | null;
  flIniciado?: boolean | null;
  flPodeIniciar?: boolean | null;
  flPodeFinalizar?: boolean | null;
  nmDisciplina?: Texto;
  nmCurso?: Texto;
  nmPolo?: Texto;
  dtAvaliacao?: Texto;
  dsTipoOportunidade?: Texto;
  nmFormaAplicacao?: Texto;
  hrInicial?: Texto;
  hrFinal?: Texto;
  nrSemestre?: Codigo | null;
  nrAno?: Codigo | null;
  nrNotaQuestionario?: Codigo | null;
  dsInstrucoes?: Texto;
}

/** One question of an attempt. */
export interface ItemQuestionarioAluno {
  idQuestionarioAlunoItem: Codigo;
  nrOrdem: number;
  flRespondido?: boolean | null;
}

export interface AlternativaQuestaoAluno {
  idQuestionarioAlunoItemAlternativa: Codigo;
  /** HTML. */
  dsAlternativa?: Texto;
  flSelecionado?: boolean | null;
}

export interface RespostaQuestaoAluno {
  idQuestionarioAluno: Codigo;
  idQuestionarioAlunoItem: Codigo;
  idQuestionarioAlunoItemAlternativa: Codigo;
}

/** A material that may be used during the exam. */
export interface MaterialAutorizado {
  nmMaterial?: Texto;
  dsMaterial?: Texto;
}

export interface FormulaAvaliacao {
  dsFormula?: Texto;
  /** Address of the picture. */
  imagem?: Texto;
}

export interface MediaLatencia {
  nmCompetencia: string;
  dsCompetencia?: Texto;
  dsTextoCompetencia?: Texto;
  /** Per cent, like the other figures of the profile. */
  nrMediaLatencia?: number | null;
}

export interface PontoGraficoLatencia {
  nmTipoCompetencia: string;
  nrLatenciaNormalizada?: number | null;
  nrAno?: Codigo | null;
  nrSemestre?: Codigo | null;
}

export interface DisciplinaLatencia {
  dsDisciplina?: Texto;
  avaliacaoItens?: {nmCompetencia: string; nrLatencia?: number | null; dsFaixa?: Texto}[];
}

export interface AvaliacaoPsicometrica {
  mediasLatencias?: MediaLatencia[] | null;
  grafico?: PontoGraficoLatencia[] | null;
  disciplinasLatencias?: DisciplinaLatencia[] | null;
}
