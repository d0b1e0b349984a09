import {verificarSeUsaraRotasLormi} from './rotasLormi';
import {gerarTokenKestraboni, gerarTokenKestraboniComDadosCadastrais} from './tokenKestraboni';

const service = {gerarTokenKestraboni, gerarTokenKestraboniComDadosCadastrais, verificarSeUsaraRotasLormi};

/**
 * Gives the functions that get the student's token at the sister institution. The token opens that institution's part
 * of the finance and of the study material.
 */
export const useTokenKestraboniService = () => service;
