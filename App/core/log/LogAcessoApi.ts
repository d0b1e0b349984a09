import {BaseApi} from '../http/BaseApi';
import {asRecord} from '../http/bodies';
import {path, raw} from '../http/path';
import {ApiPrefixes} from '../settings/ApiPrefixes';
import {EnvironmentConfig} from '../settings/EnvironmentConfig';
import type {LogAcessoEvento} from './eventoBuilder';
import type {LogAcessoSessao, SessaoCriada} from './sessaoBuilder';

const logAcesso = raw(ApiPrefixes.logAcesso);

function create(baseURL: string = EnvironmentConfig.baseURL) {
  const api = BaseApi(baseURL);
  return {
    criarSessao: (sessao: LogAcessoSessao) =>
      api.post(path`${logAcesso}/sessao/`, sessao).then(asRecord<SessaoCriada>),
    criarEvento: (evento: LogAcessoEvento) => api.post(path`${logAcesso}/evento/`, evento),
  };
}

/** The client of the usage log. */
export const LogAcessoApi = {create};
