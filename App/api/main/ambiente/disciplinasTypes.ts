import type {Codigo, DataHora} from '../../types';

interface TemplateDisciplina {
  dsCaminhoTemplate?: string | null;
}

export interface Disciplina {
  cdShortname: string;
  nmDisciplina?: string | null;
  /** Some lists have the name here instead of in `nmDisciplina`. */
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
  /** "matriculado" or "histórico" (taken earlier), in upper or lower case. */
  tpMatricula?: string | null;
  /** Such as "curricular", "dependência", "adaptação" or "histórico". */
  tpDetalhe?: string | null;
  tpProva?: string | null;
  serie_ideal?: Codigo | null;
  idDisciplinaTemplate?: TemplateDisciplina | null;
  dsCaminhoTemplate?: string | null;
}

interface CursoDisciplina {
  id?: Codigo;
  idCurso?: Codigo;
  cdCurso?: string;
  nmCurso?: string;
}

export interface DisciplinaDetalhada extends Disciplina {
  idCurso?: CursoDisciplina | null;
}

/** Some lists have the subject's fields in `disciplina`, others directly in this record. */
export interface ItemDisciplina extends Partial<Disciplina> {
  idDisciplina?: Codigo | null;
  flDigital?: boolean | null;
  disciplina?: Partial<Disciplina> | null;
}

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
  /** Without the extension. */
  nomeArquivoHash?: string | null;
  tipo?: string | null;
}

export interface ArquivoMaterialDisciplina extends Omit<ArquivoCurso, 'nomeCategoria'> {
  idArquivo?: Codigo | null;
  idApostila?: Codigo | null;
  titulo?: string | null;
}

export interface ObservacaoAula {
  cdTipoAula: string;
  flGostouVideo: boolean;
  /** Why the student doesn't like the class. */
  dsObservacao: string | null;
  idAula?: Codigo;
}
