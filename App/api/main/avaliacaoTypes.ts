/*
 * Describes the data of a digital exam and of the psychometric reports. `InfoAgendamentoAvaliacao`
 * links an attempt to its questionnaire, and the items, alternatives and answers are chained to
 * the attempt by their ids. The reports combine averages, chart points and values per subject.
 * Most fields besides the ids may be missing or null, so readers need a fallback.
 */
import type {Codigo, Texto} from '../types';

export interface InfoAgendamentoAvaliacao {
  idQuestionarioAluno: Codigo;
  /**
   * Needed to ask for the permitted material and the formulas, which belong to the questionnaire
   * and not to the attempt.
   */
  idQuestionario: Codigo;
  /** "NAO_DISPONIVEL" means too early to start, "NAO_LIBERADO" too late. */
  dsStatusAvaliacao?: Texto;
  /** "HH:mm:ss", like the next three. */
  nrTempoIniciar?: Texto;
  nrTempoFinalizar?: Texto;
  nrTolerancia?: Texto;
  /** "00:00:00" until the time of the exam begins to run. */
  nrTempoDecorrido?: Texto;
  /** The minutes that the student has to stay at least. */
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

/**
 * One question's place in an attempt. It holds no wording, which is fetched with this item's id.
 */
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

/**
 * Names the chosen alternative by its id within this attempt, so it is taken from the
 * `AlternativaQuestaoAluno` of the same item.
 */
export interface RespostaQuestaoAluno {
  idQuestionarioAluno: Codigo;
  idQuestionarioAlunoItem: Codigo;
  idQuestionarioAlunoItemAlternativa: Codigo;
}

export interface MaterialAutorizado {
  nmMaterial?: Texto;
  dsMaterial?: Texto;
}

export interface FormulaAvaliacao {
  dsFormula?: Texto;
  /** The picture's address. */
  imagem?: Texto;
}

export interface MediaLatencia {
  nmCompetencia: string;
  dsCompetencia?: Texto;
  dsTextoCompetencia?: Texto;
  /** In per cent. */
  nrMediaLatencia?: number | null;
}

/**
 * One value of one competence, placed in time by year and semester. A competence's line is made up
 * of the points that share its `nmTipoCompetencia`.
 */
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
