export interface Curso {
  cdCurso?: string;
  nmCurso?: string;
}

/** The signed-in user's record. The server may leave out any field. */
export interface UserDetail {
  cdUsuario?: string;
  nmUsuario?: string;
  nmPerfil?: string;
  dsEmail?: string;
  cpf?: string;
  unidadeAssociada?: {cdUnidadeEnsino?: string; nmUnidade?: string; cdUnidadeFisica?: string};
  cursoList?: Curso[];
}

/** A switch that the university sets for a service of the app. */
export interface ControleServico {
  nmServico: string;
  flAtiva: boolean;
}
