import {asRecord} from '@/core/http/bodies';
import {WAITED_FOR} from '@/core/http/deadline';
import {path, raw} from '@/core/http/path';
import {sendRequest} from '@/core/http/sendRequest';
import {keyValue} from '@/core/platform/storage/keyValue';
import {contaProfessor} from './contaProfessor';
import {GatewayApiPrefixes} from './GatewayApiPrefixes';
import type {GatewayClient} from './GatewayBaseApi';
import {renewingClient} from './renewingClient';

const TOKEN = 'msProfessorToken';
const SIGN_IN = path`${raw(GatewayApiPrefixes.appProfessorApi)}/auth`;
const FIXED_HEADERS = {'Cache-Control': 'no-cache', Connection: 'keep-alive', Accept: '*/*'};

/** All students share the app's account, so its token stays stored when a student signs out. */
export function ProfessorBffBaseApi(baseURL: string, prefixoAuth = ''): GatewayClient {
  return renewingClient(
    async request => {
      const headers: Record<string, string> = {...FIXED_HEADERS, ...request.headers};
      const token = await keyValue.get(TOKEN).catch(() => null);
      if (request.method === 'POST') headers['Content-Type'] = 'application/json';
      if (token?.trim()) headers.Authorization = `${prefixoAuth} ${token}`;
      return {...request, baseURL, headers};
    },
    async () => {
      const {ok, data} = await sendRequest({
        method: 'POST',
        baseURL,
        address: SIGN_IN,
        body: contaProfessor,
        headers: {...FIXED_HEADERS, 'Content-Type': 'application/json'},
        ...WAITED_FOR,
      }).then(asRecord<{token?: string}>);
      if (!ok || !data?.token) return undefined;
      keyValue.set(TOKEN, data.token).catch(() => undefined);
      return `${prefixoAuth} ${data.token}`;
    },
    ({address}) => String(address) !== String(SIGN_IN),
  );
}
