import {BaseApi} from '../http/BaseApi';
import {asRecord} from '../http/bodies';
import {path, raw} from '../http/path';
import type {SessionSnapshot} from '../session/session';
import {ApiPrefixes} from '../settings/ApiPrefixes';
import {EnvironmentConfig} from '../settings/EnvironmentConfig';
import type {LogAcessoEvento} from './eventoBuilder';
import type {LogAcessoSessao, SessaoCriada} from './sessaoBuilder';

// Timeouts in milliseconds. The usage log may not answer at all, and an entry isn't worth a longer wait.
const SESSAO_TIMEOUT = 10000;
const EVENTO_TIMEOUT = 5000;

const logAcesso = raw(ApiPrefixes.logAcesso);

function create(baseURL: string = EnvironmentConfig.baseURL) {
  const api = BaseApi(baseURL);
  return {
    criarSessao: (sessao: LogAcessoSessao) =>
      api.post(path`${logAcesso}/sessao/`, sessao, {timeout: SESSAO_TIMEOUT}).then(asRecord<SessaoCriada>),
    criarEvento: (evento: LogAcessoEvento, sentBy?: SessionSnapshot) =>
      api.post(path`${logAcesso}/evento/`, evento, {timeout: EVENTO_TIMEOUT, sentBy}),
  };
}

/** The client of the usage log. */
export const LogAcessoApi = {create};
