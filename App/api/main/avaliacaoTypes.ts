import type {Codigo, Texto} from '../types';

/**
 * A student's attempt at an online exam, with its schedule. Times have the form "HH:MM:SS". An elapsed time of
 * "00:00:00" means that the time of the exam isn't running yet.
 */
export interface InfoAgendamentoAvaliacao {
  idQuestionarioAluno: Codigo;
  idQuestionario: Codigo;
  /**
   * "NAO_DISPONIVEL" (too early to start), "LIBERADO" (can be started), "NAO_LIBERADO" (too late to start),
   * "EM_ANDAMENTO" (running) or "FINALIZADO" (finished).
   */
  dsStatusAvaliacao?: Texto;
  nrTempoIniciar?: Texto;
  nrTempoFinalizar?: Texto;
  nrTolerancia?: Texto;
  nrTempoDecorrido?: Texto;
  /** The time in minutes that the student has to stay in the exam at least. */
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
  /** The text is HTML. */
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
  /** The address of the formula's picture. */
  imagem?: Texto;
}

export interface MediaLatencia {
  nmCompetencia: string;
  dsCompetencia?: Texto;
  dsTextoCompetencia?: Texto;
  /** The student's score in this competence, in per cent. The server's word for this score is "latência". */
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
