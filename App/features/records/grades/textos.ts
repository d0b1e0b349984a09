/**
 * Texts shared by the grade components, kept in one place.
 */
export const SUBTITULO = 'Veja as notas das disciplinas atuais (disciplinas que está cursando).';
export const SEM_NOTAS = 'Não há notas lançadas no momento.';
export const SEM_DETALHES = 'Não há detalhes para esta disciplina';
