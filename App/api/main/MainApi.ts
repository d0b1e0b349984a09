import {BaseApi} from '../../core/http/BaseApi';
import {EnvironmentConfig} from '../../core/settings/EnvironmentConfig';
import {once} from '../once';
import {acessoEndpoints} from './acesso';
import {disciplinasEndpoints} from './ambiente/disciplinas';
import {inicioEndpoints} from './ambiente/inicio';
import {cadastroEndpoints} from './lyceum/cadastro';

/** A client of the main gateway: one method an endpoint, each answering with the call's `ApiResponse`. */
function create(baseURL: string = EnvironmentConfig.baseURL) {
  const api = BaseApi(baseURL);
  return {
    ...acessoEndpoints(api),
    ...disciplinasEndpoints(api),
    ...inicioEndpoints(api),
    ...cadastroEndpoints(api),
  };
}

export type MainApiClient = ReturnType<typeof create>;

export const MainApi = {create};

/** The app's one client of the main gateway: its methods are the same at every drawing. */
export const useMainApi = once(() => create());
