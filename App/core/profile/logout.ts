import {keyValue} from '../platform/storage/keyValue';
import {session} from '../session/session';

const PLAYER_ID = 'playerId';

/** Signs the user out. Done when storage is cleared; the id of the push subscription stays. */
export const logout = (): Promise<void> => signOutAround();

/** `logout` for plain code, whose failures say what went wrong. */
export const logoutComTextoDeErro = (): Promise<void> =>
  signOutAround((text, error) => new Error(`${text}${error}`));

async function signOutAround(
  failure: (text: string, error: unknown) => unknown = (_, error) => error,
): Promise<void> {
  const playerId = await keyValue.get(PLAYER_ID).catch(error => {
    throw failure('Erro ao recuperar playerId: ', error);
  });
  await session.signOut();
  if (!playerId) return;
  await keyValue.set(PLAYER_ID, playerId).catch(error => {
    throw failure('Erro ao setar playerId: ', error);
  });
}
