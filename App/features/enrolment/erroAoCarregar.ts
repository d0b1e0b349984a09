/**
 * Portuguese fallback text for a load that failed.
 */
export const ERRO_AO_CARREGAR = 'Ocorreu um erro ao carregar as informações.';
