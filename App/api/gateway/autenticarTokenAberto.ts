import {captureSession} from '@/core/session/captureSession';
import {gatewayTokenApi} from './GatewayTokenApi';
import {storeGatewayTokens} from './gatewayTokens';

/**
 * Gets and stores a gateway token for the app itself, so that people who aren't signed in can use the gateway. Gives
 * undefined if the server sends no token or if somebody has signed in meanwhile.
 */
export async function autenticarTokenAberto(): Promise<string | undefined> {
  const isCurrent = captureSession();
  const {ok, data} = await gatewayTokenApi().createToken();
  if (!ok || !data?.access_token || !isCurrent()) return undefined;
  await storeGatewayTokens(data.access_token, {}).catch(() => undefined);
  return data.access_token;
}
