import {RENEWAL} from '@/core/http/tokenRenewal';
import type {ApiClient} from '@/core/http/types';
import {keyValue} from '@/core/platform/storage/keyValue';
import {captureSession} from '@/core/session/captureSession';
import {GatewayApiPrefixes} from './GatewayApiPrefixes';
import {gatewayHeaders} from './gatewayHeaders';
import {storeGatewayTokens} from './gatewayTokens';
import {renewingClient} from './renewingClient';
import {requestToken} from './requestToken';

export type GatewayClient = Omit<ApiClient, 'getFile'>;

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
      const {ok, data} = await requestToken(baseURL, {grant_type: 'client_credentials'}, RENEWAL);
      if (!ok || !data?.access_token) return undefined;
      if (isCurrent()) storeGatewayTokens(data.access_token, data).catch(() => undefined);
      return `${prefixoAuth} ${data.access_token}`;
    },
  );
}

/** These requests carry a token of their own, which the gateway token must not replace. */
const isAttendance = (address: string) => address.includes(GatewayApiPrefixes.appProfessorApi);
