import {verificarSeUsaraRotasLormi} from './rotasLormi';
import {gerarTokenKestraboni, gerarTokenKestraboniComDadosCadastrais} from './tokenKestraboni';

const service = {gerarTokenKestraboni, gerarTokenKestraboniComDadosCadastrais, verificarSeUsaraRotasLormi};

/**
 * Gives the functions that get the student's token at the sister institution. With this token the app can read and
 * pay the charges that this institution manages.
 */
export const useTokenKestraboniService = () => service;
