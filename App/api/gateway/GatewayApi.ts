/*
 * Joins four groups of endpoints into one gateway client. They share the `GatewayClient` that the
 * factory makes, and with it the base URL and the token handling.
 */
import {EnvironmentConfig} from '@/core/settings/EnvironmentConfig';
import {once} from '../once';
import {candidatoEndpoints} from './candidato';
import {captacaoEndpoints} from './captacao';
import {frequenciaEndpoints} from './frequencia';
import {GatewayBaseApi, type GatewayClient} from './GatewayBaseApi';
import {pushEndpoints} from './push';

type ClientFactory = (baseURL: string, prefixoAuth: string) => GatewayClient;

/** The internship screens pass another `factory`, because the attendance back end has tokens of its own. */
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

/**
 * For callers that need a client with another factory or base URL; the others share `gatewayApi`.
 */
export const GatewayApi = {create};

export const gatewayApi = once(() => create());
