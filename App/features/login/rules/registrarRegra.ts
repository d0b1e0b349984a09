import {screenEvents} from '@/core/log/screenEvents';

/** The screen on which the student accepts a contract reports its events under this name, too. */
export const {logEvent: registrarRegra} = screenEvents('RegrasAcessoScreen');
