import {keyValue} from '../../core/platform/storage/keyValue';
import type {TokenMicroServico} from './requestToken';

const waiting = new Set<() => void>();

/** Stores the gateway's tokens in one write: another login may begin between two. */
export async function storeGatewayTokens(token: string, {refresh_token}: TokenMicroServico): Promise<void> {
  const pairs: [string, string][] = [['msToken', token]];
  if (refresh_token) pairs.push(['msRefreshToken', refresh_token]);
  await keyValue.multiSet(pairs);
  waiting.forEach(resolve => resolve());
  waiting.clear();
}

/** Resolves once a token is stored. A login doesn't wait for it: the next screen may open before. */
export const gatewayTokenStored = (): Promise<void> =>
  new Promise((resolve, reject) => {
    waiting.add(resolve);
    keyValue.get('msToken').then(token => token && resolve(), reject);
  });
