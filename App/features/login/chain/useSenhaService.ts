import {verificarForcarSenha} from './verificarForcarSenha';

const service = {verificarForcarSenha};

export const useSenhaService = () => service;
