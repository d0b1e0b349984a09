import {validarCpf} from './documents';
import {formatUsername} from './formatUsername';

/**
 * Converts a typed registration number or CPF into the login name that is sent and stored; a CPF loses its dots and
 * its dash. A text that is already converted stays as it is.
 */
export const loginNameOf = (typed: string): string =>
  validarCpf(typed) ? typed.replace(/\D/g, '') : formatUsername(typed);
