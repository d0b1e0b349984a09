import type {UserDetail} from '../session/types';
import {EnvironmentConfig} from '../settings/EnvironmentConfig';

const {dominioEmailAluno, prefixoSenhaInicialOffice} = EnvironmentConfig;

/**
 * The e-mail address of the student's account for the office programs that the university provides. Undefined if the
 * student has no registration number.
 */
export const montarEmailOffice = (user: UserDetail | null | undefined): string | undefined =>
  user?.cdUsuario ? `ra${user.cdUsuario}@${dominioEmailAluno}` : undefined;

/**
 * The first password of the student's office account. Call this only where the password is shown: it must be neither
 * stored nor logged.
 */
export function montarSenhaOffice(user: UserDetail | null | undefined): string | undefined {
  const digits = String(user?.cpf ?? '').replace(/\D/g, '');
  return digits ? prefixoSenhaInicialOffice + digits : undefined;
}
