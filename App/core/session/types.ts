export interface Curso {
  cdCurso?: string;
  nmCurso?: string;
}

export interface UserDetail {
  cdUsuario?: string;
  nmUsuario?: string;
  nmPerfil?: string;
  dsEmail?: string;
  cpf?: string;
  unidadeAssociada?: {cdUnidadeEnsino?: string; nmUnidade?: string; cdUnidadeFisica?: string};
  cursoList?: Curso[];
}

/** A switch with which the university turns a part of the app on or off. */
export interface ControleServico {
  nmServico: string;
  flAtiva: boolean;
}
