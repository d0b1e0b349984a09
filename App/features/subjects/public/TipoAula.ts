/** The kinds of classes for which the server stores the last position watched and the student's like. */
export const TipoAula = {
  /** This kind also includes classes in Brazilian Sign Language (Libras), extra videos and case studies. */
  CONCEITUAL: 'CONCEITUAL',
  SOBDEMANDA: 'SOB_DEMANDA',
} as const;
