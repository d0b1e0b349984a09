import {dataOf} from '../http/dataOf';
import {callQueue} from '../platform/services/callQueue';
import {session} from '../session/session';
import {eventoBuilder, type LogAcessoEvento} from './eventoBuilder';
import {LogAcessoApi} from './LogAcessoApi';
import {sessaoBuilder, type LogAcessoSessao, type SessaoCriada} from './sessaoBuilder';

function create() {
  const api = LogAcessoApi.create();
  const oneByOne = callQueue();
  return {
    sessaoBuilder,
    eventoBuilder,
    criarSessao: async (sessao: LogAcessoSessao): Promise<SessaoCriada | undefined> =>
      dataOf(await api.criarSessao(sessao)),
    /** Events wait for one another, so that a slow log never takes up the connections of other requests. */
    criarEvento: (evento: LogAcessoEvento, sentBy = session.snapshot()): Promise<unknown> =>
      oneByOne(async () => dataOf(await api.criarEvento(evento, sentBy))),
  };
}

export type LogUtilInstance = ReturnType<typeof create>;

export const LogUtil = {create};

/** The usage log of the whole process. No failure of it reaches the user. */
export const logUtil = LogUtil.create();
