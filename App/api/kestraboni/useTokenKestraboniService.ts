import {verificarSeUsaraRotasLormi} from './rotasLormi';
import {gerarTokenKestraboni, gerarTokenKestraboniComDadosCadastrais} from './tokenKestraboni';

const service = {gerarTokenKestraboni, gerarTokenKestraboniComDadosCadastrais, verificarSeUsaraRotasLormi};

export const useTokenKestraboniService = () => service;
