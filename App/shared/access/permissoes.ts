import {authApi} from '@/core/auth/AuthApi';
import type {Permissoes} from '@/core/auth/permissoes';
import {dataOf} from '@/core/http/dataOf';
import {keyValue} from '@/core/platform/storage/keyValue';
import {captureSession} from '@/core/session/captureSession';
import {parseStored} from '@/core/session/parseStored';
import {storeJson} from './storeJson';

const PERMISSOES_KEY = 'permissoes';
const COUNTER_KEY = 'contadorResetPermissao';

const read = (key: string) => keyValue.get(key).catch(() => null);
const readPermissoes = async () => validPermissoes(parseStored<Permissoes>(await read(PERMISSOES_KEY)));

/**
 * Returns the server's answer if it is a list of permissions, and otherwise null. Some servers report an error as if
 * the request had succeeded. Such an answer contains neither true nor false.
 */
function validPermissoes(answer: Permissoes | null | undefined): Permissoes | null {
  const values = Object.values(answer ?? {});
  return answer && (!values.length || values.some(value => /^(true|false)$/.test(String(value))))
    ? answer
    : null;
}

/** Fetches the user's permissions. If that fails, returns those that were stored last. */
export async function buscarPermissoesSistema(): Promise<Permissoes> {
  const isCurrent = captureSession();
  const permissoes = validPermissoes(dataOf(await authApi.getPermissoes()));
  if (!permissoes) return (await readPermissoes()) ?? {};
  if (isCurrent()) storeJson(PERMISSOES_KEY, permissoes);
  return permissoes;
}

/**
 * Returns the user's permissions. Only every second call asks the server, to save requests. The other calls return
 * the permissions that are stored on the phone.
 */
export async function getCachePermissoesSistema(): Promise<Permissoes> {
  const isCurrent = captureSession();
  const before = (await read(COUNTER_KEY)) || 'null';
  // If the stored text is no number, `counter` becomes NaN. JSON writes NaN as "null", so the next call starts to
  // count anew.
  const counter = (before === 'null' ? 0 : parseInt(before, 10)) + 1;
  if (isCurrent()) storeJson(COUNTER_KEY, counter);
  const stored = counter % 2 === 1 ? await readPermissoes() : null;
  return stored ?? buscarPermissoesSistema();
}
