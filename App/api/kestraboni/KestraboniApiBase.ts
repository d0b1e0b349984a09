import {apiClient} from '../../core/http/apiClient';
import {sendRequest} from '../../core/http/sendRequest';
import {traced} from '../../core/http/traced';
import type {ApiClient} from '../../core/http/types';
import {keyValue} from '../../core/platform/storage/keyValue';

/**
 * Makes a client of the sister institution, which takes the token and the specialization that are stored at the time
 * of each request. A refused token stays refused: only the screens that open the finance fetch a new one.
 */
export const KestraboniApiBase = (baseURL: string, prefixoAuth: string): ApiClient =>
  apiClient(async request => {
    const [token, lormiEspe] = await Promise.all([
      keyValue.get('jwt_token_lormi').catch(() => null),
      keyValue.get('lormi_espe').catch(() => null),
    ]);
    const headers: Record<string, string> = {
      'Cache-Control': 'no-cache',
      Connection: 'close',
      ...(request.method === 'POST' && {'Content-Type': 'application/json'}),
      ...request.headers,
      Authorization: `${prefixoAuth} ${token ?? ''}`,
      'lormi-espe': lormiEspe ?? '',
    };
    return traced({...request, baseURL, headers}, sendRequest);
  });
