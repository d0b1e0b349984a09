export const TipoAula = {
  /** Also classes in Brazilian Sign Language (Libras), extra videos and case studies. */
  CONCEITUAL: 'CONCEITUAL',
  SOBDEMANDA: 'SOB_DEMANDA',
} as const;
