import type {GlobalContextValue} from '@/core/session/GlobalContextProvider';
import type {Aguardar} from './acompanharSessao';

/** The functions of the global context to which a login passes the data of the signed-in student. */
export type ContextoDoLogin = Pick<GlobalContextValue, 'setUserDetail' | 'setUltimoUsuario' | 'setTipoAluno'>;

/** The data of a login that is running. Each step of the login gets this object. */
export interface Login {
  /** The login name as the caller passed it. */
  nome: string;
  senha: string;
  contexto: ContextoDoLogin;
  /**
   * Waits for a promise. If the student has signed out or started another login meanwhile, it throws an error, which
   * ends this login.
   */
  aguardar: Aguardar;
  /**
   * True if the login was refused because the app doesn't serve this kind of user. The usage log gives each login an
   * id, which the phone stores for later events. After such a refusal the id isn't stored.
   */
  flRecusado: boolean;
}
