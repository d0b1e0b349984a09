import {screenEvents} from '@/core/log/screenEvents';

/**
 * Writes an event to the usage log under the name of the screen that tells students what they must do before using
 * the app. The screen on which the student accepts a contract uses the same name.
 */
export const {logEvent: registrarRegra} = screenEvents('RegrasAcessoScreen');
