import {atMost} from '../../../core/hooks/atMost';
import {DeviceInfoService} from '../../../core/device/DeviceInfoService';
import {logUtil} from '../../../core/log/logUtil';
import {textoSessao, type SessaoCriada} from '../../../core/log/sessaoBuilder';
import {keyValue} from '../../../core/platform/storage/keyValue';
import {unawaited} from '../../../core/session/unawaited';
import {nomeDeLogin} from '../../../core/texts/nomeDeLogin';
import type {Login} from './Login';

// Long enough for a slow log service; a hanging one must not hold up the login.
const ESPERA_MAXIMA = 2000;

function dispositivoAcesso(): string {
  const {isTablet, isEmulator} = DeviceInfoService.create();
  return `${isTablet ? 'TABLET' : 'CELULAR'}${isEmulator ? ' (EMULADOR ANDROID)' : ''}`;
}

/** Records an access in the usage log. Without an `id` in the answer that has failed. */
export function registrarAcesso(cdUsuario: string, token: string): Promise<SessaoCriada | undefined> {
  const sessao = logUtil.sessaoBuilder().usuario(cdUsuario).formaAcesso('MOBILE APP').token(token);
  return logUtil.criarSessao(sessao.dispositivoAcesso(dispositivoAcesso()).build());
}

/** What the phone keeps of a recorded access. */
export const entradasDaSessao = (sessao: SessaoCriada) =>
  [
    ['idSessao', String(sessao.id)],
    ['sessao', textoSessao(sessao)],
  ] as const;

/** Records the login. Gives the id of its row, or nothing: a row that can't be written ends no login. */
export async function salvarSessao(login: Login, token: string): Promise<number | undefined> {
  try {
    const sessao = await login.aguardar(registrarAcesso(nomeDeLogin(login.nome), token));
    if (!sessao?.id) return undefined;
    if (!login.flRecusado) void unawaited(keyValue.multiSet(entradasDaSessao(sessao)));
    return sessao.id;
  } catch {
    return undefined;
  }
}

/** Ends with the row's answer, or when that keeps the student waiting. */
export async function aguardarSessao(idSessao: Promise<number | undefined>): Promise<void> {
  await atMost(ESPERA_MAXIMA, idSessao);
}
