import {verificarSeUsaraRotasLormi} from './rotasLormi';
import {gerarTokenKestraboni, gerarTokenKestraboniComDadosCadastrais} from './tokenKestraboni';

const service = {gerarTokenKestraboni, gerarTokenKestraboniComDadosCadastrais, verificarSeUsaraRotasLormi};

/** The student's token at the sister institution, which serves part of the finance and the study material. */
export const useTokenKestraboniService = () => service;
