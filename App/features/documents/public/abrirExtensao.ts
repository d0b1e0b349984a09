import {path, raw} from '../../../core/http/path';
import {links} from '../../../core/platform/phone/links';
import {EnvironmentConfig} from '../../../core/settings/EnvironmentConfig';

const pagina = raw(`${EnvironmentConfig.baseURLWeb}/#!/extensao`);

/**
 * Opens the portal's extension activities outside the app. The address hands the student's tokens over: it goes into
 * no log and no event.
 */
export function abrirExtensao(token: string | null, refreshToken: string | null): void {
  const endereco = token && refreshToken ? path`${pagina}/t/${token}/r/${refreshToken}` : pagina;
  void links.open(endereco.text);
}
