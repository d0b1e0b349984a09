import {authApi} from '../../core/auth/AuthApi';
import type {Permissoes} from '../../core/auth/permissoes';
import {dataOf} from '../../core/http/dataOf';
import {keyValue} from '../../core/platform/storage/keyValue';
import {captureSession} from '../../core/session/captureSession';
import {parseStored} from '../../core/session/parseStored';
import {storeJson} from './storeJson';

const PERMISSOES_KEY = 'permissoes';
const COUNTER_KEY = 'contadorResetPermissao';

const read = (key: string) => keyValue.get(key).catch(() => null);
const readPermissoes = async () => validPermissoes(parseStored<Permissoes>(await read(PERMISSOES_KEY)));

/**
 * Some servers report an error in an answer that looks successful. An answer whose values are neither true nor false
 * is therefore no list of permissions, and this returns null.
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

/** Returns the user's permissions. Every other call reads the stored ones, the calls between them ask the server. */
export async function getCachePermissoesSistema(): Promise<Permissoes> {
  const isCurrent = captureSession();
  const before = (await read(COUNTER_KEY)) || 'null';
  // If the stored text is no number, the counter becomes NaN. It is stored as "null", and the next call starts at 0
  // again.
  const counter = (before === 'null' ? 0 : parseInt(before, 10)) + 1;
  if (isCurrent()) storeJson(COUNTER_KEY, counter);
  const stored = counter % 2 === 1 ? await readPermissoes() : null;
  return stored ?? buscarPermissoesSistema();
}
