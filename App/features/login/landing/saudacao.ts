import {capitalizeFirst, primeiroNome} from '@/core/texts/names';

interface UltimoLogin {
  ultimoUsuario: string | null;
  username: string | null;
  password: string | null;
}

/** Greets the student by name if the phone has stored the student's login. */
export function saudacao({ultimoUsuario, username, password}: UltimoLogin): string {
  if (!ultimoUsuario || !username || !password) {
    return 'Bem-vindo(a) ao seu ambiente virtual de aprendizagem';
  }
  const nome = capitalizeFirst(primeiroNome(ultimoUsuario)?.toLowerCase());
  return `Olá, bem vindo(a) de volta, ${nome}!`;
}
