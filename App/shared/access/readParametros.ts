/*
 * Prefers the stored parameters and requests them only if none can be read. `ok` is true even when
 * `data` ends up null.
 */
import type {Parametros} from '@/core/auth/AuthApi';
import {keyValue} from '@/core/platform/storage/keyValue';
import {parseStored} from '@/core/session/parseStored';
import {buscarParametrosSistema} from './useAuthService';

export async function readParametros() {
  const stored = parseStored<Parametros>(await keyValue.get('parametros').catch(() => null));
  return {ok: true as const, data: stored ?? (await buscarParametrosSistema())};
}
