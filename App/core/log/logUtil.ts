import {dataOf} from '../http/dataOf';
import {eventoBuilder, type LogAcessoEvento} from './eventoBuilder';
import {LogAcessoApi} from './LogAcessoApi';
import {sessaoBuilder, type LogAcessoSessao, type SessaoCriada} from './sessaoBuilder';

function create() {
  const api = LogAcessoApi.create();
  return {
    sessaoBuilder,
    eventoBuilder,
    criarSessao: async (sessao: LogAcessoSessao): Promise<SessaoCriada | undefined> =>
      dataOf(await api.criarSessao(sessao)),
    criarEvento: async (evento: LogAcessoEvento): Promise<unknown> => dataOf(await api.criarEvento(evento)),
  };
}

export type LogUtilInstance = ReturnType<typeof create>;

export const LogUtil = {create};

/** The usage log of the whole process. No failure of it reaches the user. */
export const logUtil = LogUtil.create();
