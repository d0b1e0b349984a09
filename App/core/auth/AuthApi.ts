import {BaseApi} from '../http/BaseApi';
import {asRecord} from '../http/bodies';
import {WAITED_FOR} from '../http/deadline';
import {path, raw} from '../http/path';
import type {CallConfig} from '../http/types';
import type {TokenPair} from '../session/session';
import type {UserDetail} from '../session/types';
import {ApiPrefixes} from '../settings/ApiPrefixes';
import {EnvironmentConfig} from '../settings/EnvironmentConfig';
import type {Permissoes} from './permissoes';

const tokenBaseApi = raw(ApiPrefixes.tokenBaseApi);
const accessControl = raw(ApiPrefixes.controleAcessoBaseApi);
const auth = raw(ApiPrefixes.authApi);

export interface TokenRequest {
  username: string;
  password: string;
}

export type TokenLogin = Partial<TokenPair>;

export type Parametros = Record<string, unknown>;

function create(baseURL: string = EnvironmentConfig.baseURL) {
  const api = BaseApi(baseURL);
  return {
    createToken: (credentials: TokenRequest) =>
      api.post(path`${tokenBaseApi}/create`, credentials, WAITED_FOR).then(asRecord<TokenLogin>),
    getUserDetails: (needed?: CallConfig['needed']) =>
      api
        .get(path`${accessControl}/usuario/info-login`, undefined, {...WAITED_FOR, needed})
        .then(asRecord<UserDetail>),
    getParametros: () => api.get(path`${auth}/parametro/autorizacao`).then(asRecord<Parametros>),
    getPermissoes: () =>
      api.get(path`${auth}/permissao/autorizacao`, undefined, WAITED_FOR).then(asRecord<Permissoes>),
  };
}

export const AuthApi = {create};

export const authApi = AuthApi.create();
