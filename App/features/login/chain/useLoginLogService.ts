import type {EventoBuilder} from '../../../core/log/eventoBuilder';
import {registrarEvento} from '../../../core/log/registrarEvento';

export type LoginLog = ReturnType<typeof loginLog>;

/**
 * The usage events of one login. They go out once the login's own row in the usage log has its answer, and carry
 * that row's id whatever has become of the stored one by then.
 */
export function loginLog(idSessao: Promise<number | undefined>) {
  const registrar = (preencher: (evento: EventoBuilder) => EventoBuilder) =>
    void registrarEvento(
      evento => preencher(evento.tipoConteudo('LOGIN').tela('LoginScreen').status(1)),
      idSessao,
    );
  return {
    loginSucesso: (nome: string) => registrar(evento => evento.tipoEvento('ACESSOU').conteudo(nome)),
    loginFalha: (nome: string, mensagem: string) =>
      registrar(evento => evento.tipoEvento('ERRO').conteudo(nome).retorno(mensagem)),
  };
}

const log = loginLog(Promise.resolve(undefined));

/** The same events outside the login chain: they carry the stored row's id. */
export const useLoginLogService = () => log;
