import {screenEvents} from '../../../core/log/screenEvents';

/**
 * Writes an event to the usage log under the name of the screen with the access rules. The screen on which the
 * student accepts a contract uses the same name.
 */
export const {logEvent: registrarRegra} = screenEvents('RegrasAcessoScreen');
