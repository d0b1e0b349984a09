import {GatewayTokenApi} from '../../../api/gateway/GatewayTokenApi';
import {keyValue} from '../../../core/platform/storage/keyValue';
import {acompanharSessao} from './acompanharSessao';

const api = GatewayTokenApi.create();

/** Gets and stores a user's tokens of the microservice gateway. */
export async function gerarTokenMicroService(
  username: string,
  password: string,
  aguardar = acompanharSessao(),
) {
  const resposta = await aguardar(api.createToken(username, password));
  const {access_token: token, refresh_token: refreshToken} = (resposta.ok && resposta.data) || {};
  if (!token) throw new Error('Não foi possível autenticar');
  // In one write: another login may begin between two.
  await keyValue.multiSet(
    Object.entries({msToken: token, ...(refreshToken && {msRefreshToken: refreshToken})}),
  );
  return resposta;
}
