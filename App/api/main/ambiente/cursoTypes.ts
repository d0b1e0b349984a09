import type {Codigo, DataHora, Texto} from '../../types';

/** The period in which the student may choose between printed and digital study material. */
export interface PeriodoCartavia {
  nrAno: number;
  nrSemestre: number;
  dtInicio?: DataHora | null;
  dtFim?: DataHora | null;
}

/** A choice between printed and digital study material that the student has made. */
export interface HistoricoCartavia {
  id: Codigo;
  ano?: number | null;
  semestre?: number | null;
  anoSemestre?: number | null;
  /** "1" if the student chose the printed book. */
  FL_IMPRESSAO?: Texto;
  dsResposta?: Texto;
  dtInicio?: DataHora | null;
  dtFim?: DataHora | null;
  dhInsert?: DataHora | null;
}

/** A printed book that was sent to the student. */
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
  /** Only students with this permission can use the lab. */
  permissao?: {nmPermissao?: Texto} | null;
  dsImagem?: Texto;
  dsLinkAtlas?: Texto;
  /** The lab's name is in one of the following four fields. The app uses the first one that isn't empty. */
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

/** The address that opens the digital library for the student, or the reasons why the student gets none. */
export interface AcessoBiblioteca {
  linkAcesso?: Texto;
  errors?: {message?: string; pretty?: string}[];
}

/** The link to a course's orientation page. */
export interface AmbientacaoCurso {
  cdCurso?: Texto;
  dsLinkAmbientacao?: Texto;
}
