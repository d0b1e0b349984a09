import {eventosDaTela} from '../../../core/log/eventosDaTela';

/** The usage events of the access rules, the contract's acceptance included. */
export const {registrar: registrarRegra} = eventosDaTela('RegrasAcessoScreen');
