import {authApi} from '../../core/auth/AuthApi';
import type {Permissoes} from '../../core/auth/permissoes';
import {dataOf} from '../../core/http/dataOf';
import {keyValue} from '../../core/platform/storage/keyValue';
import {parseStored} from '../../core/session/parseStored';
import {naSessao} from '../../core/session/naSessao';
import {storeJson} from './storeJson';

const PERMISSOES = 'permissoes';
const CONTADOR = 'contadorResetPermissao';

const read = (key: string) => keyValue.get(key).catch(() => null);
const readPermissoes = async () => permissoesDe(parseStored<Permissoes>(await read(PERMISSOES)));

/** Some servers tell of a fault in a good answer: a record in which nothing is allowed or refused is no permissions. */
function permissoesDe(mapa: Permissoes | null | undefined): Permissoes | null {
  const valores = Object.values(mapa ?? {});
  return mapa && (!valores.length || valores.some(valor => /^(true|false)$/.test(String(valor))))
    ? mapa
    : null;
}

/** The user's permissions as the server has them, or else the last ones stored. */
export async function buscarPermissoesSistema(): Promise<Permissoes> {
  const isCurrent = naSessao();
  const permissoes = permissoesDe(dataOf(await authApi.getPermissoes()));
  if (!permissoes) return (await readPermissoes()) ?? {};
  if (isCurrent()) storeJson(PERMISSOES, permissoes);
  return permissoes;
}

/** The user's permissions, every other time from storage. */
export async function getCachePermissoesSistema(): Promise<Permissoes> {
  const isCurrent = naSessao();
  const before = (await read(CONTADOR)) || 'null';
  // A text without a number gives none; it is stored as "null", from which the count starts anew.
  const counter = (before === 'null' ? 0 : parseInt(before, 10)) + 1;
  if (isCurrent()) storeJson(CONTADOR, counter);
  const stored = counter % 2 === 1 ? await readPermissoes() : null;
  return stored ?? buscarPermissoesSistema();
}
