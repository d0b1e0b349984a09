/**
 * Texts for the end of the course and for failed loading.
 */
export const PARABENS = 'Parabéns, você finalizou o curso!';
export const FALHA_DA_TRILHA = 'Houve um problema ao carregar os dados.';
