import {keyValue} from '../platform/keyValue';
import {session} from '../session/session';

const PLAYER_ID = 'playerId';

/** Signs the user out. Done when storage is cleared; the id of the push subscription stays. */
export const logout = (): Promise<void> => clearAround(session.signOut);

/** `logout` for plain code, whose failures say what went wrong. */
export const logoutComTextoDeErro = (): Promise<void> =>
  clearAround(session.signOut, (text, error) => new Error(`${text}${error}`));

/** The clear inside a login: as `logout`, but the session number stays, which the login itself goes by. */
export const limparSessaoAnterior = (): Promise<void> => clearAround(session.clear);

async function clearAround(
  clear: () => Promise<void>,
  failure: (text: string, error: unknown) => unknown = (_, error) => error,
): Promise<void> {
  const playerId = await keyValue.get(PLAYER_ID).catch(error => {
    throw failure('Erro ao recuperar playerId: ', error);
  });
  await clear();
  if (!playerId) return;
  await keyValue.set(PLAYER_ID, playerId).catch(error => {
    throw failure('Erro ao setar playerId: ', error);
  });
}
