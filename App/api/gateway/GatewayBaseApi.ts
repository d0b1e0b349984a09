import {RENEWAL_TIMEOUT} from '@/core/http/tokenRenewal';
import type {ApiClient} from '@/core/http/types';
import {keyValue} from '@/core/platform/storage/keyValue';
import {captureSession} from '@/core/session/captureSession';
import {GatewayApiPrefixes} from './GatewayApiPrefixes';
import {gatewayHeaders} from './gatewayHeaders';
import {storeGatewayTokens} from './gatewayTokens';
import {renewingClient} from './renewingClient';
import {requestToken} from './requestToken';

export type GatewayClient = Omit<ApiClient, 'getFile'>;

/**
 * Creates a client of the microservice gateway. It sends the stored gateway token with each request, except for
 * attendance requests, which carry another token. If the server answers 401, the client gets a new gateway token.
 */
export function GatewayBaseApi(baseURL: string, prefixoAuth = '', contentType = ''): GatewayClient {
  return renewingClient(
    async request => {
      const headers: Record<string, string> = {...gatewayHeaders, ...request.headers};
      if (!isAttendance(String(request.address))) {
        const token = await keyValue.get('msToken').catch(() => null);
        if (request.method === 'POST') headers['Content-Type'] = contentType || 'application/json';
        if (token?.trim()) headers.Authorization = `${prefixoAuth} ${token}`;
      }
      return {...request, baseURL, headers};
    },
    async () => {
      const isCurrent = captureSession();
      const {ok, data} = await requestToken(
        baseURL,
        {grant_type: 'client_credentials'},
        {timeout: RENEWAL_TIMEOUT},
      );
      if (!ok || !data?.access_token) return undefined;
      if (isCurrent()) storeGatewayTokens(data.access_token, data).catch(() => undefined);
      return `${prefixoAuth} ${data.access_token}`;
    },
  );
}

/**
 * Whether a request goes to the attendance back end. These requests already carry a token of their own, so the
 * gateway token must not replace it.
 */
const isAttendance = (address: string) => address.includes(GatewayApiPrefixes.appProfessorApi);
