import {naSessao} from '../../core/session/naSessao';
import {once} from '../once';
import {GatewayTokenApi} from './GatewayTokenApi';
import {storeGatewayTokens} from './gatewayTokens';

const api = once(() => GatewayTokenApi.create());

/**
 * Gets and stores the gateway token of the app itself, for people who aren't signed in. Gives nothing when it was
 * refused, or when somebody has signed in meanwhile.
 */
export async function autenticarTokenAberto(): Promise<string | undefined> {
  const isCurrent = naSessao();
  const {ok, data} = await api().createToken();
  if (!ok || !data?.access_token || !isCurrent()) return undefined;
  await storeGatewayTokens(data.access_token, {}).catch(() => undefined);
  return data.access_token;
}
