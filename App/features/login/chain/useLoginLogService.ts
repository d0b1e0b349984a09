import type {EventBuilder} from '@/core/log/eventoBuilder';
import {postEvent} from '@/core/log/postEvent';

export type LoginLog = ReturnType<typeof loginLog>;

/**
 * Returns the functions that write the events of one login to the usage log. The usage log creates a row for each
 * login, and each event must carry the id of that row. So the events are sent only when `idSessao` has resolved. The
 * id stored on the phone isn't used, because it may already belong to another login.
 */
export function loginLog(idSessao: Promise<number | undefined>) {
  const registrar = (preencher: (evento: EventBuilder) => EventBuilder) =>
    void postEvent(evento => preencher(evento.tipoConteudo('LOGIN').tela('LoginScreen').status(1)), idSessao);
  return {
    loginSucesso: (nome: string) => registrar(evento => evento.tipoEvento('ACESSOU').conteudo(nome)),
    loginFalha: (nome: string, mensagem: string) =>
      registrar(evento => evento.tipoEvento('ERRO').conteudo(nome).retorno(mensagem)),
  };
}

const log = loginLog(Promise.resolve(undefined));

/**
 * Gives the functions that record a successful or failed login, for screens that aren't part of the login. The events
 * carry the id of the latest login that the phone has stored.
 */
export const useLoginLogService = () => log;
