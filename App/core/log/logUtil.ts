import {callQueue} from '../basics/callQueue';
import {dataOf} from '../http/dataOf';
import {session} from '../session/session';
import {eventoBuilder, type LogAcessoEvento} from './eventoBuilder';
import {LogAcessoApi} from './LogAcessoApi';
import {type CreatedSession, type LogAcessoSessao, sessaoBuilder} from './sessaoBuilder';

function create() {
  const api = LogAcessoApi.create();
  const oneByOne = callQueue();
  return {
    sessaoBuilder,
    eventoBuilder,
    criarSessao: async (row: LogAcessoSessao): Promise<CreatedSession | undefined> =>
      dataOf(await api.criarSessao(row)),
    /**
     * Sends one event at a time. If the usage log is slow, many events at once would use up the connections that
     * other requests need.
     */
    criarEvento: (evento: LogAcessoEvento, sentBy = session.snapshot()): Promise<unknown> =>
      oneByOne(async () => dataOf(await api.criarEvento(evento, sentBy))),
  };
}

/** The app's access to the usage log. If the log fails, the student notices nothing. */
export const logUtil = create();
