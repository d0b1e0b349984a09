/**
 * Shared by both attendance details, for an empty answer.
 */
export const SEM_FREQUENCIAS = 'Não há frequências lançadas para esta disciplina no momento.';
