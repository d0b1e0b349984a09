import {session} from './session';

/**
 * Reads and writes the student's login name and password in the phone's encrypted storage. They stay there after a
 * sign-out, so that the login screen can fill them in.
 */
export const SecureStorageService = {
  getCredenciais: session.credentials,
  setCredenciais: session.setCredentials,
  setSenha: session.setPassword,
};
