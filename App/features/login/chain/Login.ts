import type {GlobalContextValue} from '../../../core/session/GlobalContextProvider';
import type {Aguardar} from './acompanharSessao';

/** What a login writes into the login-session context. */
export type ContextoDoLogin = Pick<GlobalContextValue, 'setUserDetail' | 'setUltimoUsuario' | 'setTipoAluno'>;

/** One run of the login chain. */
export interface Login {
  /** As the caller passed it. */
  nome: string;
  senha: string;
  contexto: ContextoDoLogin;
  /** Every wait of the chain goes through here. */
  aguardar: Aguardar;
  /** The server has refused it: what arrives late is not stored any more. */
  flRecusado: boolean;
}
