import type {Codigo, DataHora} from '../../types';

export interface TemplateDisciplina {
  dsCaminhoTemplate?: string | null;
}

/** A subject, with the fields that the app reads. The server sends more fields. */
export interface Disciplina {
  cdShortname: string;
  nmDisciplina?: string | null;
  /** Some lists have the subject's name here instead of in `nmDisciplina`. */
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
  /**
   * "matriculado" if the student takes the subject now, "histórico" if they took it earlier. The text can be in upper
   * or lower case.
   */
  tpMatricula?: string | null;
  /**
   * How the subject belongs to the student's course, for instance "curricular", "dependência" (repeated after a
   * failure), "adaptação" (because of a change of course) or "histórico" (taken earlier).
   */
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

/** A subject together with its course. Only the request for a single subject gives the course, too. */
export interface DisciplinaDetalhada extends Disciplina {
  idCurso?: CursoDisciplina | null;
}

/**
 * An entry of two lists of subjects: those with substitute or online exams, and those of a qualification course
 * (`Curso de Qualificação`). The subject's fields are either directly in this record or in `disciplina`.
 */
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
  /** Only set if the file is a link to another website. */
  dsUrl?: string | null;
  /** The name under which the server stores the file, without its extension. */
  nomeArquivoHash?: string | null;
  tipo?: string | null;
}

export interface ArquivoMaterialDisciplina extends Omit<ArquivoCurso, 'nomeCategoria'> {
  /** Missing if the entry is only a link to another website. */
  idArquivo?: Codigo | null;
  idApostila?: Codigo | null;
  titulo?: string | null;
}

/** Whether the student likes a class ("Gostei") or not ("Não gostei"). */
export interface ObservacaoAula {
  cdTipoAula: string;
  flGostouVideo: boolean;
  /** Why the student doesn't like the class. */
  dsObservacao: string | null;
  idAula?: Codigo;
}
