import type {HttpRequest} from './sendRequest';
import type {ApiClient, ApiResponse} from './types';

/** The operations of a client, given the one function through which its requests go. */
export function apiClient(send: <T>(request: HttpRequest) => Promise<ApiResponse<T>>): ApiClient {
  return {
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
        responseType: 'text',
      }),
  };
}
