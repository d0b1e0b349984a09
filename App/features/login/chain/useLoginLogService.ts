import type {EventoBuilder} from '../../../core/log/eventoBuilder';
import {logUtil} from '../../../core/log/logUtil';

export type LoginLog = ReturnType<typeof loginLog>;

/**
 * The usage events of one login. They go out once the login's own row in the usage log has its answer, and carry
 * that row's id whatever has become of the stored one by then.
 */
export function loginLog(idSessao: Promise<number | undefined>) {
  async function registrar(preencher: (evento: EventoBuilder) => EventoBuilder): Promise<void> {
    const [builder, id] = await Promise.all([logUtil.eventoBuilder(), idSessao]);
    if (!builder) return;
    const evento = preencher(builder.tipoConteudo('LOGIN').tela('LoginScreen').status(1)).build();
    await logUtil.criarEvento(id ? {...evento, idSessao: {id}} : evento);
  }
  return {
    loginSucesso: (nome: string) =>
      void registrar(evento => evento.tipoEvento('ACESSOU').conteudo(nome)).catch(() => undefined),
    loginFalha: (nome: string, mensagem: string) =>
      void registrar(evento => evento.tipoEvento('ERRO').conteudo(nome).retorno(mensagem)).catch(
        () => undefined,
      ),
  };
}

const log = loginLog(Promise.resolve(undefined));

/** The same events outside the login chain: they carry the stored row's id. */
export const useLoginLogService = () => log;
