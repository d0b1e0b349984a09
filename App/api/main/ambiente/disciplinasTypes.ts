import type {Codigo, DataHora} from '../../types';

export interface TemplateDisciplina {
  dsCaminhoTemplate?: string | null;
}

/** A subject, as the lists and the look-up by short name give it. Fields that are not named here travel along. */
export interface Disciplina {
  cdShortname: string;
  nmDisciplina?: string | null;
  /** The name in some lists. */
  nome?: string | null;
  dsDisciplina?: string | null;
  cdDisciplina?: string | null;
  cdCurso?: string | null;
  cdTurma?: string | null;
  ano?: Codigo | null;
  semestre?: Codigo | null;
  dhLiberar?: DataHora | null;
  flAtivo?: boolean | null;
  flCurricular?: boolean | null;
  /** "matriculado" or "histórico", in any case. */
  tpMatricula?: string | null;
  /** "dependência", "adaptação", "curricular", "histórico" or others. */
  tpDetalhe?: string | null;
  tpProva?: string | null;
  serie_ideal?: Codigo | null;
  idDisciplinaTemplate?: TemplateDisciplina | null;
  dsCaminhoTemplate?: string | null;
}

export interface CursoDisciplina {
  id?: Codigo;
  idCurso?: Codigo;
  cdCurso?: string;
  nmCurso?: string;
}

/** The look-up's record: a subject with its course. */
export interface DisciplinaDetalhada extends Disciplina {
  idCurso?: CursoDisciplina | null;
}

/** A subject of the substitute exams or of the qualification courses: itself, or in `disciplina`. */
export interface ItemDisciplina extends Partial<Disciplina> {
  idDisciplina?: Codigo | null;
  flDigital?: boolean | null;
  disciplina?: Partial<Disciplina> | null;
}

/** A teacher, coordinator or mediator. */
export interface UsuarioDisciplina {
  id: Codigo;
  cdUsuario?: string;
  nmUsuario?: string;
  dsEmail?: string | null;
}

export interface ArquivoCurso {
  idArquivoGeral: Codigo;
  nomeCategoria?: string | null;
  descricao?: string | null;
  /** The outside address of a file that is only a link. */
  dsUrl?: string | null;
  /** The stored name without its extension. */
  nomeArquivoHash?: string | null;
  tipo?: string | null;
}

export interface ArquivoMaterialDisciplina extends Omit<ArquivoCurso, 'nomeCategoria'> {
  /** Missing for an entry that is only an address. */
  idArquivo?: Codigo | null;
  idApostila?: Codigo | null;
  titulo?: string | null;
}

/** "Gostei" or "não gostei" of a class. */
export interface ObservacaoAula {
  cdTipoAula: string;
  flGostouVideo: boolean;
  /** The reason of a dislike. */
  dsObservacao: string | null;
  idAula?: Codigo;
}
