import type {Codigo, DataHora, Texto} from '../../types';

/** The period in which the student may choose the study material. */
export interface PeriodoCartavia {
  nrAno: number;
  nrSemestre: number;
  dtInicio?: DataHora | null;
  dtFim?: DataHora | null;
}

/** One choice of study material. */
export interface HistoricoCartavia {
  id: Codigo;
  ano?: number | null;
  semestre?: number | null;
  anoSemestre?: number | null;
  /** "1" for the printed book. */
  FL_IMPRESSAO?: Texto;
  dsResposta?: Texto;
  dtInicio?: DataHora | null;
  dtFim?: DataHora | null;
  dhInsert?: DataHora | null;
}

/** A printed book on its way. */
export interface LivroEnviado {
  dsNomeLivro?: Texto;
  cdDisciplina?: Texto;
  nrSemestre?: Codigo | null;
  nrAno?: Codigo | null;
  dtEmissao?: DataHora | null;
  dsMensagem?: Texto;
  flPolo?: boolean | null;
  flAluno?: boolean | null;
}

export interface AtlasLaboratorio {
  idAtlas: Codigo;
  /** The permission that the student needs. */
  permissao?: {nmPermissao?: Texto} | null;
  dsImagem?: Texto;
  dsLinkAtlas?: Texto;
  /** The first of these that isn't empty is the name. */
  nmAtlas?: Texto;
  dsTitulo?: Texto;
  nome?: Texto;
  titulo?: Texto;
}

export interface ExperimentoLabVirtual {
  idLab: Codigo;
  nmExperimento?: Texto;
  nmDisciplina?: Texto;
  cdShortname?: Texto;
  nrSemestre?: Codigo | null;
}

/** The student's address at the digital library, or the reasons why there is none. */
export interface AcessoBiblioteca {
  linkAcesso?: Texto;
  errors?: {message?: string; pretty?: string}[];
}

/** The orientation page of a course. */
export interface AmbientacaoCurso {
  cdCurso?: Texto;
  dsLinkAmbientacao?: Texto;
}
