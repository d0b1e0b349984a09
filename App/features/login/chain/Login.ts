/*
 * Describes what the steps of a login share: the credentials, the context's setters, and
 * `aguardar`, which throws once the session has changed.
 */
import type {GlobalContextValue} from '@/core/session/GlobalContextProvider';
import type {Aguardar} from './acompanharSessao';

export type ContextoDoLogin = Pick<GlobalContextValue, 'setUserDetail' | 'setUltimoUsuario' | 'setTipoAluno'>;

export interface Login {
  nome: string;
  senha: string;
  contexto: ContextoDoLogin;
  aguardar: Aguardar;
}
