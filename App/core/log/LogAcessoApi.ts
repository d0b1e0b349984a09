import {BaseApi} from '../http/BaseApi';
import {asRecord} from '../http/bodies';
import {path, raw} from '../http/path';
import type {SessionSnapshot} from '../session/session';
import {ApiPrefixes} from '../settings/ApiPrefixes';
import {EnvironmentConfig} from '../settings/EnvironmentConfig';
import type {LogAcessoEvento} from './eventoBuilder';
import type {CreatedSession, LogAcessoSessao} from './sessaoBuilder';

// The usage log may not answer at all, and an entry isn't worth a longer wait.
const SESSION_TIMEOUT = 30000;
const EVENT_TIMEOUT = 5000;

const logAcesso = raw(ApiPrefixes.logAcesso);

function create(baseURL: string = EnvironmentConfig.baseURL) {
  const api = BaseApi(baseURL);
  return {
    criarSessao: (row: LogAcessoSessao) =>
      api.post(path`${logAcesso}/sessao/`, row, {timeout: SESSION_TIMEOUT}).then(asRecord<CreatedSession>),
    criarEvento: (evento: LogAcessoEvento, sentBy?: SessionSnapshot) =>
      api.post(path`${logAcesso}/evento/`, evento, {timeout: EVENT_TIMEOUT, sentBy}),
  };
}

export const LogAcessoApi = {create};
