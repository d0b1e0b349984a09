import {keyValue} from '@/core/platform/storage/keyValue';
import type {TokenMicroServico} from './requestToken';

const waiting = new Set<() => void>();

/**
 * Stores the access token and, if the server has sent one, the refresh token of the microservice gateway. Both are
 * stored in one step, so that no other student can sign in between two steps and mix the tokens of two students.
 */
export async function storeGatewayTokens(token: string, {refresh_token}: TokenMicroServico): Promise<void> {
  const pairs: [string, string][] = [['msToken', token]];
  if (refresh_token) pairs.push(['msRefreshToken', refresh_token]);
  await keyValue.multiSet(pairs);
  waiting.forEach(resolve => resolve());
  waiting.clear();
}

/**
 * Resolves as soon as a gateway token is stored. The login doesn't wait for this token, so the next screen may open
 * before the token has arrived.
 */
export const gatewayTokenStored = (): Promise<void> =>
  new Promise((resolve, reject) => {
    waiting.add(resolve);
    keyValue.get('msToken').then(token => token && resolve(), reject);
  });
