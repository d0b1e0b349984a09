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

/** Some servers tell of a fault in a good answer: a record in which nothing is allowed or refused is no permissions. */
function validPermissoes(answer: Permissoes | null | undefined): Permissoes | null {
  const values = Object.values(answer ?? {});
  return answer && (!values.length || values.some(value => /^(true|false)$/.test(String(value))))
    ? answer
    : null;
}

/** The user's permissions as the server has them, or else the last ones stored. */
export async function buscarPermissoesSistema(): Promise<Permissoes> {
  const isCurrent = captureSession();
  const permissoes = validPermissoes(dataOf(await authApi.getPermissoes()));
  if (!permissoes) return (await readPermissoes()) ?? {};
  if (isCurrent()) storeJson(PERMISSOES_KEY, permissoes);
  return permissoes;
}

/** The user's permissions, every other time from storage. */
export async function getCachePermissoesSistema(): Promise<Permissoes> {
  const isCurrent = captureSession();
  const before = (await read(COUNTER_KEY)) || 'null';
  // A text without a number gives none; it is stored as "null", from which the count starts anew.
  const counter = (before === 'null' ? 0 : parseInt(before, 10)) + 1;
  if (isCurrent()) storeJson(COUNTER_KEY, counter);
  const stored = counter % 2 === 1 ? await readPermissoes() : null;
  return stored ?? buscarPermissoesSistema();
}
