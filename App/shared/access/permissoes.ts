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

/** Some servers report an error as a success; such an answer contains neither true nor false. */
function validPermissoes(answer: Permissoes | null | undefined): Permissoes | null {
  const values = Object.values(answer ?? {});
  return answer && (!values.length || values.some(value => /^(true|false)$/.test(String(value))))
    ? answer
    : null;
}

export async function buscarPermissoesSistema(): Promise<Permissoes> {
  const isCurrent = captureSession();
  const permissoes = validPermissoes(dataOf(await authApi.getPermissoes()));
  if (!permissoes) return (await readPermissoes()) ?? {};
  if (isCurrent()) storeJson(PERMISSOES_KEY, permissoes);
  return permissoes;
}

/** Every second call is content with the stored permissions, to save requests. */
export async function getCachePermissoesSistema(): Promise<Permissoes> {
  const isCurrent = captureSession();
  const before = (await read(COUNTER_KEY)) || 'null';
  // JSON stores NaN as "null", so after an unreadable count the next call starts anew.
  const counter = (before === 'null' ? 0 : parseInt(before, 10)) + 1;
  if (isCurrent()) storeJson(COUNTER_KEY, counter);
  const stored = counter % 2 === 1 ? await readPermissoes() : null;
  return stored ?? buscarPermissoesSistema();
}
