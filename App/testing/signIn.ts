/*
 * Logs a student in at the local server through the app's own API clients, and leaves the phone's
 * storage as a login would. The token comes first, since the credentials and tokens must be stored
 * before the requests that follow. The result is what `Context` puts into the global context.
 */
import {gatewayTokenApi} from '@/api/gateway/GatewayTokenApi';
import {mainApi} from '@/api/main/MainApi';
import {authApi} from '@/core/auth/AuthApi';
import {dataOf} from '@/core/http/dataOf';
import {keyValue} from '@/core/platform/storage/keyValue';
import {hasUserPermission} from '@/core/profile/currentProfile';
import {session} from '@/core/session/session';

export type SignedIn = Awaited<ReturnType<typeof signIn>>;

/** Also stores what the app's screens expect on the phone after a login. */
export async function signIn(username = '123456-7', password = 'norvel123') {
  const tokens = dataOf(await authApi.createToken({username, password}));
  // Stops here with the user's name, instead of letting a test fail later on an empty screen.
  if (!tokens?.token) throw new Error(`The local server refuses "${username}"`);
  await session.setCredentials(username, password);
  await session.storeTokens(tokens);
  // These three don't depend on each other, so they run together; if one rejects, the whole
  // sign-in does.
  const [userDetail, tipoAluno, gateway] = await Promise.all([
    authApi.getUserDetails().then(dataOf),
    mainApi().getTipoAluno().then(dataOf),
    gatewayTokenApi().createToken(username, password).then(dataOf),
  ]);
  hasUserPermission(userDetail);
  // Key-value storage takes only strings, hence the JSON and the empty strings for missing values.
  await keyValue.multiSet([
    ['idSessao', '1'],
    ['msToken', gateway?.access_token ?? ''],
    ['userDetail', JSON.stringify(userDetail)],
    ['ultimoUsuario', userDetail?.nmUsuario ?? ''],
  ]);
  return {tokens, tipoAluno};
}
