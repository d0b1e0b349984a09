import type {EventBuilder} from '@/core/log/eventoBuilder';
import {postEvent} from '@/core/log/postEvent';

export type LoginLog = ReturnType<typeof loginLog>;

/** Each event must carry the id of its own login. The id stored on the phone may belong to another one. */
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

/** These events carry the id of the login that the phone has stored. */
export const useLoginLogService = () => log;
