import type {Codigo, DataHora, Texto} from '../../types';

export interface PeriodoCartavia {
  nrAno: number;
  nrSemestre: number;
  dtInicio?: DataHora | null;
  dtFim?: DataHora | null;
}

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
  /** The lab's name is in one of the next four fields. */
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

export interface AcessoBiblioteca {
  linkAcesso?: Texto;
  errors?: {message?: string; pretty?: string}[];
}

export interface AmbientacaoCurso {
  cdCurso?: Texto;
  dsLinkAmbientacao?: Texto;
}
