import {authApi, type Permissoes} from '../../core/auth/AuthApi';
import {keyValue} from '../../core/platform/storage/keyValue';
import {parseStored} from '../../core/session/parseStored';
import {naSessao} from '../../core/session/naSessao';
import {RequestUtil} from './RequestUtil';
import {storeInSession} from './storeInSession';

const PERMISSOES = 'permissoes';
const CONTADOR = 'contadorResetPermissao';

const read = (key: string) => keyValue.get(key).catch(() => null);
const readPermissoes = async () => parseStored<Permissoes>(await read(PERMISSOES));

/** The user's permissions as the server has them, or else the last ones stored. */
export async function buscarPermissoesSistema(): Promise<Permissoes> {
  const isCurrent = naSessao();
  const answer = await authApi.getPermissoes();
  if (!RequestUtil().isResponseSuccess(answer)) return (await readPermissoes()) ?? {};
  storeInSession(isCurrent, PERMISSOES, answer.data);
  return answer.data;
}

/** The user's permissions, every other time from storage. */
export async function getCachePermissoesSistema(): Promise<Permissoes> {
  const isCurrent = naSessao();
  const before = (await read(CONTADOR)) || 'null';
  // A text without a number gives none; it is stored as "null", from which the count starts anew.
  const counter = (before === 'null' ? 0 : parseInt(before, 10)) + 1;
  storeInSession(isCurrent, CONTADOR, counter);
  const stored = counter % 2 === 1 ? await readPermissoes() : null;
  return stored ?? buscarPermissoesSistema();
}
