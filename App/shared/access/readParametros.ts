import type {Parametros} from '@/core/auth/AuthApi';
import {keyValue} from '@/core/platform/storage/keyValue';
import {parseStored} from '@/core/session/parseStored';
import {buscarParametrosSistema} from './useAuthService';

/**
 * Returns the settings that the university's server gives to the app. They are read from the phone, or fetched from
 * the server if the phone has none.
 */
export async function readParametros() {
  const stored = parseStored<Parametros>(await keyValue.get('parametros').catch(() => null));
  return {ok: true as const, data: stored ?? (await buscarParametrosSistema())};
}
