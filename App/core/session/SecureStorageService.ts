import {session} from './session';

/** The student's login name and password, in the phone's credential store. No clear or sign-out removes them. */
export const SecureStorageService = {
  getCredenciais: session.credenciais,
  setCredenciais: session.setCredenciais,
  setSenha: session.setSenha,
};
