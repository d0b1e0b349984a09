import type {GlobalContextValue} from '../../../core/session/GlobalContextProvider';
import type {Aguardar} from './acompanharSessao';

/** The functions with which a login gives its results to the global context. */
export type ContextoDoLogin = Pick<GlobalContextValue, 'setUserDetail' | 'setUltimoUsuario' | 'setTipoAluno'>;

/** The data of one running login. Its steps hand them to each other. */
export interface Login {
  /** The login name as the caller passed it. */
  nome: string;
  senha: string;
  contexto: ContextoDoLogin;
  /** Waits for a promise. Throws if the student has left this login meanwhile, so that the login stops. */
  aguardar: Aguardar;
  /**
   * True if the server has refused the login. If the usage log answers after that, the phone no longer stores the
   * answer.
   */
  flRecusado: boolean;
}
