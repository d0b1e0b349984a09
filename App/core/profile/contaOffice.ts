import type {UserDetail} from '../session/types';
import {EnvironmentConfig} from '../settings/EnvironmentConfig';

const {dominioEmailAluno, prefixoSenhaInicialOffice} = EnvironmentConfig;

/** The student's address at the office suite; nothing without a registration number. */
export const montarEmailOffice = (user: UserDetail | null | undefined): string | undefined =>
  user?.cdUsuario ? `ra${user.cdUsuario}@${dominioEmailAluno}` : undefined;

/** The password that the office account started with. Make it where it is shown, and keep or log it nowhere. */
export function montarSenhaOffice(user: UserDetail | null | undefined): string | undefined {
  const digits = String(user?.cpf ?? '').replace(/\D/g, '');
  return digits ? prefixoSenhaInicialOffice + digits : undefined;
}
