/*
 * Turns one sending function into an `ApiClient`. The methods build a `ClientRequest` and pass it
 * to `send`, which gives a failed call in place of a rejection, so that callers check the answer
 * instead of catching.
 */
import {asText} from './bodies';
import {failedCall} from './failedCall';
import {isRefusedAddress} from './sendRequest';
import type {ApiClient, ApiResponse, HttpRequest} from './types';

export interface ClientRequest extends HttpRequest {
  method: 'GET' | 'POST' | 'PUT' | 'DELETE';
}

export function apiClient(sender: (request: ClientRequest) => Promise<ApiResponse>): ApiClient {
  const send = async (request: ClientRequest) => {
    // Checked before `sender` runs, so a refused address doesn't even lead to a reading of the
    // token.
    if (isRefusedAddress(request)) return failedCall('Refused address');
    return sender(request).catch(failedCall);
  };
  return {
    // `config` is spread first, so it can't replace the method, address or parameters.
    get: (address, params, config) => send({...config, method: 'GET', address, params}),
    post: (address, body, config) => send({...config, method: 'POST', address, body}),
    put: (address, body, config) => send({...config, method: 'PUT', address, body}),
    delete: (address, params, config) => send({...config, method: 'DELETE', address, params}),
    getFile: address =>
      send({
        method: 'GET',
        address,
        params: {redirect: false},
        headers: {Accept: 'application/octet-stream'},
      }).then(asText),
  };
}
