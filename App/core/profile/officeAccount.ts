import type {UserDetail} from '../session/types';
import {EnvironmentConfig} from '../settings/EnvironmentConfig';

const {dominioEmailAluno, prefixoSenhaInicialOffice} = EnvironmentConfig;

export const montarEmailOffice = (user: UserDetail | null | undefined): string | undefined =>
  user?.cdUsuario ? `ra${user.cdUsuario}@${dominioEmailAluno}` : undefined;

/** Call this only where the password is shown: it must be neither stored nor logged. */
export function montarSenhaOffice(user: UserDetail | null | undefined): string | undefined {
  const digits = String(user?.cpf ?? '').replace(/\D/g, '');
  return digits ? prefixoSenhaInicialOffice + digits : undefined;
}
