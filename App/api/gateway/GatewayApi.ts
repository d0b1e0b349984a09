import {EnvironmentConfig} from '@/core/settings/EnvironmentConfig';
import {once} from '../once';
import {candidatoEndpoints} from './candidato';
import {captacaoEndpoints} from './captacao';
import {frequenciaEndpoints} from './frequencia';
import {GatewayBaseApi, type GatewayClient} from './GatewayBaseApi';
import {pushEndpoints} from './push';

type ClientFactory = (baseURL: string, prefixoAuth: string) => GatewayClient;

/**
 * Creates a client of the microservice gateway, with one method for each endpoint. The internship screens pass
 * another `factory`, because they send their requests to the attendance back end, which accepts only tokens of its
 * own.
 */
function create(factory: ClientFactory = GatewayBaseApi, baseURL: string = EnvironmentConfig.baseURLMS) {
  const api = factory(baseURL, 'Bearer');
  return {
    ...captacaoEndpoints(api),
    ...candidatoEndpoints(api),
    ...frequenciaEndpoints(api),
    ...pushEndpoints(api),
  };
}

export type GatewayApiClient = ReturnType<typeof create>;

export const GatewayApi = {create};

export const gatewayApi = once(() => create());
