/*
 * Builds the greeting of the login screen, by name only if the last user's name, username and
 * password are all there.
 */
import {capitalizeFirst, primeiroNome} from '@/core/texts/names';

interface UltimoLogin {
  ultimoUsuario: string | null;
  username: string | null;
  password: string | null;
}

export function saudacao({ultimoUsuario, username, password}: UltimoLogin): string {
  if (!ultimoUsuario || !username || !password) {
    return 'Bem-vindo(a) ao seu ambiente virtual de aprendizagem';
  }
  // Lower-cased first, so that MARIA becomes Maria.
  const nome = capitalizeFirst(primeiroNome(ultimoUsuario)?.toLowerCase());
  return `Olá, bem vindo(a) de volta, ${nome}!`;
}
