import {keyValue} from '@/core/platform/storage/keyValue';
import type {TokenMicroServico} from './requestToken';

const waiting = new Set<() => void>();

/** Stores both tokens in one step, so that those of two students can't be mixed. */
export async function storeGatewayTokens(token: string, {refresh_token}: TokenMicroServico): Promise<void> {
  const pairs: [string, string][] = [['msToken', token]];
  if (refresh_token) pairs.push(['msRefreshToken', refresh_token]);
  await keyValue.multiSet(pairs);
  waiting.forEach(resolve => resolve());
  waiting.clear();
}

/** The login doesn't wait for this token, so the next screen may open before it has arrived. */
export const gatewayTokenStored = (): Promise<void> =>
  new Promise((resolve, reject) => {
    waiting.add(resolve);
    keyValue.get('msToken').then(token => token && resolve(), reject);
  });
