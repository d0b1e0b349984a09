/*
 * Reduces a valid CPF to its digits and leaves any other input to `formatUsername`.
 */
import {validarCpf} from './documents';
import {formatUsername} from './formatUsername';

export const loginNameOf = (typed: string): string =>
  validarCpf(typed) ? typed.replace(/\D/g, '') : formatUsername(typed);
