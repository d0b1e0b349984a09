import {session} from './session';

/** The credentials stay after a sign-out, so that the login screen can fill them in. */
export const SecureStorageService = {
  getCredenciais: session.credentials,
  setCredenciais: session.setCredentials,
  setSenha: session.setPassword,
};
