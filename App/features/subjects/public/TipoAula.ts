/** The kinds of class that the server keeps a watched position and a like for. */
export const TipoAula = {
  /** Also classes in Libras, extra videos and case studies. */
  CONCEITUAL: 'CONCEITUAL',
  SOBDEMANDA: 'SOB_DEMANDA',
} as const;
