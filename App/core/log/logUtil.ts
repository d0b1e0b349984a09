import {callQueue} from '../basics/callQueue';
import {dataOf} from '../http/dataOf';
import {session} from '../session/session';
import {eventoBuilder, type LogAcessoEvento} from './eventoBuilder';
import {LogAcessoApi} from './LogAcessoApi';
import {type CreatedSession, type LogAcessoSessao, sessaoBuilder} from './sessaoBuilder';
import {sessionId} from './sessionId';

function create() {
  const api = LogAcessoApi.create();
  const oneByOne = callQueue();
  return {
    sessaoBuilder,
    eventoBuilder,
    criarSessao(row: LogAcessoSessao): Promise<CreatedSession | undefined> {
      const created = api.criarSessao(row).then(dataOf);
      sessionId.expect(
        row.token,
        created.then(answer => answer?.id),
      );
      return created;
    },
    /** One at a time: with a slow log many events would use up the connections that other requests need. */
    criarEvento: (evento: LogAcessoEvento, sentBy = session.snapshot()): Promise<unknown> =>
      oneByOne(async () => dataOf(await api.criarEvento(evento, sentBy))),
  };
}

export const logUtil = create();
