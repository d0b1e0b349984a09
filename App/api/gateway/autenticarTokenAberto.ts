import {captureSession} from '@/core/session/captureSession';
import {gatewayTokenApi} from './GatewayTokenApi';
import {storeGatewayTokens} from './gatewayTokens';

/** For people who aren't signed in. */
export async function autenticarTokenAberto(): Promise<string | undefined> {
  const isCurrent = captureSession();
  const {ok, data} = await gatewayTokenApi().createToken();
  if (!ok || !data?.access_token || !isCurrent()) return undefined;
  await storeGatewayTokens(data.access_token, {}).catch(() => undefined);
  return data.access_token;
}
