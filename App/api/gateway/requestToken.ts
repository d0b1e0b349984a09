import {asRecord} from '@/core/http/bodies';
import {formBody} from '@/core/http/formBody';
import {raw} from '@/core/http/path';
import {sendRequest} from '@/core/http/sendRequest';
import type {CallConfig} from '@/core/http/types';
import {EnvironmentConfig} from '@/core/settings/EnvironmentConfig';
import {Base64Util} from '@/core/texts/Base64Util';
import {GatewayApiPrefixes} from './GatewayApiPrefixes';
import {gatewayHeaders} from './gatewayHeaders';

export interface TokenMicroServico {
  access_token?: string;
  refresh_token?: string;
}

export function requestToken(
  baseURL: string,
  form: Record<string, string>,
  patience: Pick<CallConfig, 'silence'>,
) {
  const {msClientId, msClientSecret} = EnvironmentConfig;
  return sendRequest({
    method: 'POST',
    baseURL,
    address: raw(GatewayApiPrefixes.tokenApi),
    body: formBody(form),
    headers: {
      ...gatewayHeaders,
      'Content-Type': 'application/x-www-form-urlencoded',
      Authorization: `Basic ${Base64Util.encodeText(`${msClientId}:${msClientSecret}`)}`,
    },
    ...patience,
  }).then(asRecord<TokenMicroServico>);
}
