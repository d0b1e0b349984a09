import {eventosDaTela} from '../../../core/log/eventosDaTela';

/** Writes the usage events of the access rules, and of the contract that a rule asks to accept. */
export const {registrar: registrarRegra} = eventosDaTela('RegrasAcessoScreen');
