/*
 * Sends the login's log events. A shared helper presets the content type, screen and status, so
 * that success and failure add only their own event type, name and message.
 */
import type {EventBuilder} from '@/core/log/eventoBuilder';
import {postEvent} from '@/core/log/postEvent';

const registrar = (preencher: (evento: EventBuilder) => EventBuilder) =>
  void postEvent(evento => preencher(evento.tipoConteudo('LOGIN').tela('LoginScreen').status(1)));

export const loginLog = {
  loginSucesso: (nome: string) => registrar(evento => evento.tipoEvento('ACESSOU').conteudo(nome)),
  loginFalha: (nome: string, mensagem: string) =>
    registrar(evento => evento.tipoEvento('ERRO').conteudo(nome).retorno(mensagem)),
};

export const useLoginLogService = () => loginLog;
