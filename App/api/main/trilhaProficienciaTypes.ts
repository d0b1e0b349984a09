import type {Codigo, DataHora, Texto} from '../types';

interface Referencia {
  id: Codigo;
}

export interface TrilhaAlternativa extends Referencia {
  nmAlternativa?: Texto;
  dsFeedback?: Texto;
  linkVideo?: Texto;
}

export interface TrilhaQuestao extends Referencia {
  nmQuestao?: Texto;
  /** HTML. */
  dsQuestao?: Texto;
  linkVideo?: Texto;
  trilhaAlternativaList?: TrilhaAlternativa[] | null;
}

export interface TrilhaTextoVideo {
  nmTitulo?: Texto;
  /** HTML. */
  dsTexto?: Texto;
  linkVideo?: Texto;
  linkGame?: Texto;
}

export interface TrilhaSubTopico extends Referencia {
  nmSubTopico?: Texto;
  trilhaTextoVideoList?: TrilhaTextoVideo[] | null;
  trilhaSubtopicoQuestaoList?: {idTrilhaQuestao: TrilhaQuestao}[] | null;
}

export interface TrilhaProficienciaCursoTopicoSubTopico extends Referencia {
  idTrilhaSubTopico: TrilhaSubTopico;
}

export interface TrilhaProficienciaCursoTopico {
  flDelete?: boolean | null;
  /** The topic stays locked until the one before it is finished. */
  flCondicional?: boolean | null;
  flFinalizado?: boolean | null;
  idTrilhaTopico: Referencia & {nmTopico?: Texto};
  trilhaProficienciaCursoTopicoSubTopico?: TrilhaProficienciaCursoTopicoSubTopico[] | null;
}

export interface TrilhaProficienciaCurso extends Referencia {
  nmCurso?: Texto;
  trilhaProficienciaCursoTopico?: TrilhaProficienciaCursoTopico[] | null;
}

export interface TrilhaProficienciaCursoPrazoAluno extends Referencia {
  cdAluno?: Texto;
  dhFinaliza?: DataHora | null;
}

export interface TrilhaProficienciaRespostaAluno {
  idTrilhaProficienciaAlternativa?: TrilhaAlternativa | null;
}

export interface NovaRespostaTrilha {
  idTrilhaProficienciaAlternativa: TrilhaAlternativa;
  idTrilhaProficienciaCurso: Referencia;
  cdAluno?: Texto;
  idTrilhaProficienciaCursoTopicoSubTopico: Referencia;
  idTrilhaProficienciaCursoPrazoAluno: Referencia;
}

export interface TrilhaProficienciaLog {
  /** `id` is the code of the subject. */
  idTrilhaCurso: Referencia;
  idTrilhaTopico: Referencia;
  idTrilhaSubTopico: Referencia;
}
