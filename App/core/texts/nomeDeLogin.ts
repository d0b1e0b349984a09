import {validarCpf} from './documents';
import {formatUsername} from './formatUsername';

/**
 * The form in which a typed registration number or CPF is sent and stored: a CPF without its dots and its dash. It gives
 * its own result unchanged.
 */
export const nomeDeLogin = (typed: string): string =>
  validarCpf(typed) ? typed.replace(/\D/g, '') : formatUsername(typed);
