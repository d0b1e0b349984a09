/*
 * Gives a callback that opens the portal's extension page with the session's tokens in the
 * address, or the bare page if either token is missing.
 */
import {useOnTop} from '@/core/hooks/useOnTop';
import {useSend} from '@/core/hooks/useSend';
import {path, raw} from '@/core/http/path';
import {links} from '@/core/platform/phone/links';
import {session} from '@/core/session/session';
import {EnvironmentConfig} from '@/core/settings/EnvironmentConfig';
import {getValidToken} from '@/shared/access/getValidToken';

const pagina = raw(`${EnvironmentConfig.baseURLWeb}/#!/extensao`);

/** The address contains the student's tokens, so it mustn't be logged. */
export function useAbrirExtensao(): () => void {
  const isOnTop = useOnTop();
  const {send} = useSend(async () => {
    // The order matters: the tokens are read from the session only after this has finished.
    await getValidToken();
    const {token, refreshToken} = await session.tokens();
    // The student may have left the screen during the two awaits; then nothing opens.
    if (!isOnTop()) return;
    const endereco = token && refreshToken ? path`${pagina}/t/${token}/r/${refreshToken}` : pagina;
    await links.open(endereco.text);
  });
  return () => void send();
}
