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

/** Tells whether the university has switched a part of the app on, such as the banners on the home screen. */
export interface ControleServico {
  nmServico: string;
  flAtiva: boolean;
}
