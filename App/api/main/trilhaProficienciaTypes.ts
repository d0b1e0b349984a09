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
  /** The text is HTML. */
  dsQuestao?: Texto;
  linkVideo?: Texto;
  trilhaAlternativaList?: TrilhaAlternativa[] | null;
}

export interface TrilhaTextoVideo {
  nmTitulo?: Texto;
  /** The text is HTML. */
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
  /** True if the student can open this topic only after finishing the topic before it. */
  flCondicional?: boolean | null;
  flFinalizado?: boolean | null;
  idTrilhaTopico: Referencia & {nmTopico?: Texto};
  trilhaProficienciaCursoTopicoSubTopico?: TrilhaProficienciaCursoTopicoSubTopico[] | null;
}

export interface TrilhaProficienciaCurso extends Referencia {
  nmCurso?: Texto;
  trilhaProficienciaCursoTopico?: TrilhaProficienciaCursoTopico[] | null;
}

/** The deadline by which the student has to finish the proficiency track (a short online course). */
export interface TrilhaProficienciaCursoPrazoAluno extends Referencia {
  cdAluno?: Texto;
  dhFinaliza?: DataHora | null;
}

export interface TrilhaProficienciaRespostaAluno {
  idTrilhaProficienciaAlternativa?: TrilhaAlternativa | null;
}

export interface NovaRespostaTrilha {
  /** The alternative that the student has chosen, with all fields that the server sent. */
  idTrilhaProficienciaAlternativa: TrilhaAlternativa;
  idTrilhaProficienciaCurso: Referencia;
  cdAluno?: Texto;
  idTrilhaProficienciaCursoTopicoSubTopico: Referencia;
  idTrilhaProficienciaCursoPrazoAluno: Referencia;
}

export interface TrilhaProficienciaLog {
  /** The code of the subject to which the proficiency track (a short online course) belongs. */
  idTrilhaCurso: Referencia;
  idTrilhaTopico: Referencia;
  idTrilhaSubTopico: Referencia;
}
