import {atMost} from '@/core/basics/atMost';
import {unawaited} from '@/core/basics/unawaited';
import {DeviceInfoService} from '@/core/device/DeviceInfoService';
import {logUtil} from '@/core/log/logUtil';
import {type CreatedSession, sessionText} from '@/core/log/sessaoBuilder';
import {keyValue} from '@/core/platform/storage/keyValue';
import {loginNameOf} from '@/core/texts/loginNameOf';
import type {Login} from './Login';

// The log service may not answer at all.
const ESPERA_MAXIMA = 2000;

function dispositivoAcesso(): string {
  const {isTablet, isEmulator} = DeviceInfoService.create();
  return `${isTablet ? 'TABLET' : 'CELULAR'}${isEmulator ? ' (EMULADOR ANDROID)' : ''}`;
}

/** Recording has failed if the answer has no `id`. */
export function registrarAcesso(cdUsuario: string, token: string): Promise<CreatedSession | undefined> {
  const sessao = logUtil.sessaoBuilder().usuario(cdUsuario).formaAcesso('MOBILE APP').token(token);
  return logUtil.criarSessao(sessao.dispositivoAcesso(dispositivoAcesso()).build());
}

export const entradasDaSessao = (sessao: CreatedSession) =>
  [
    ['idSessao', String(sessao.id)],
    ['sessao', sessionText(sessao)],
  ] as const;

/** Undefined if recording has failed, which must not stop the login. */
export async function salvarSessao(login: Login, token: string): Promise<number | undefined> {
  try {
    const sessao = await login.aguardar(registrarAcesso(loginNameOf(login.nome), token));
    if (!sessao?.id) return undefined;
    if (!login.flRecusado) void unawaited(keyValue.multiSet(entradasDaSessao(sessao)));
    return sessao.id;
  } catch {
    return undefined;
  }
}

export async function aguardarSessao(idSessao: Promise<number | undefined>): Promise<void> {
  await atMost(ESPERA_MAXIMA, idSessao);
}
