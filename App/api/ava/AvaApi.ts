/*
 * Joins three groups of endpoints into one client over a single BaseApi. If two groups used the
 * same method name, the later spread would win.
 */
import {BaseApi} from '@/core/http/BaseApi';
import {EnvironmentConfig} from '@/core/settings/EnvironmentConfig';
import {once} from '../once';
import {projetoDeVidaEndpoints} from './projetoDeVida';
import {saeEndpoints} from './sae';
import {servicosEndpoints} from './servicos';

function create() {
  const api = BaseApi(EnvironmentConfig.baseURLAva, 'Norvel');
  return {...saeEndpoints(api), ...servicosEndpoints(api), ...projetoDeVidaEndpoints(api)};
}

export type AvaApiClient = ReturnType<typeof create>;

export const avaApi = once(create);
