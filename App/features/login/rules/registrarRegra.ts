import {screenEvents} from '../../../core/log/screenEvents';

/** Writes the usage events of the access rules, and of the contract that a rule asks to accept. */
export const {logEvent: registrarRegra} = screenEvents('RegrasAcessoScreen');
