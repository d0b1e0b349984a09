/*
 * Signs in at the gateway and stores the tokens it returns.
 */
import {gatewayTokenApi} from '@/api/gateway/GatewayTokenApi';
import {storeGatewayTokens} from '@/api/gateway/gatewayTokens';
import {acompanharSessao} from './acompanharSessao';

/**
 * Without an `aguardar` from the caller, the session is watched from this call on.
 */
export async function gerarTokenMicroService(
  username: string,
  password: string,
  aguardar = acompanharSessao(),
) {
  const resposta = await aguardar(gatewayTokenApi().createToken(username, password));
  const tokens = (resposta.ok && resposta.data) || {};
  // A successful answer without `access_token` also counts as a failure, and nothing is stored.
  if (!tokens.access_token) throw new Error('Não foi possível autenticar');
  await storeGatewayTokens(tokens.access_token, tokens);
  return resposta;
}
