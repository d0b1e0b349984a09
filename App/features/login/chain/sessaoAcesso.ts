import {atMost} from '@/core/basics/atMost';
import {unawaited} from '@/core/basics/unawaited';
import {DeviceInfoService} from '@/core/device/DeviceInfoService';
import {logUtil} from '@/core/log/logUtil';
import {type CreatedSession, sessionText} from '@/core/log/sessaoBuilder';
import {keyValue} from '@/core/platform/storage/keyValue';
import {loginNameOf} from '@/core/texts/loginNameOf';
import type {Login} from './Login';

// How long the login waits for the usage log, in milliseconds. After that it goes on, because the log service may not
// answer at all.
const ESPERA_MAXIMA = 2000;

function dispositivoAcesso(): string {
  const {isTablet, isEmulator} = DeviceInfoService.create();
  return `${isTablet ? 'TABLET' : 'CELULAR'}${isEmulator ? ' (EMULADOR ANDROID)' : ''}`;
}

/** Records in the usage log that a user has entered the app. Recording has failed if the answer has no `id`. */
export function registrarAcesso(cdUsuario: string, token: string): Promise<CreatedSession | undefined> {
  const sessao = logUtil.sessaoBuilder().usuario(cdUsuario).formaAcesso('MOBILE APP').token(token);
  return logUtil.criarSessao(sessao.dispositivoAcesso(dispositivoAcesso()).build());
}

/** Gives the keys and values that the phone stores after the usage log has recorded that the user entered the app. */
export const entradasDaSessao = (sessao: CreatedSession) =>
  [
    ['idSessao', String(sessao.id)],
    ['sessao', sessionText(sessao)],
  ] as const;

/**
 * Records the login in the usage log. Gives the id of the log's new row, or undefined if recording has failed. The
 * login goes on in both cases.
 */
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

/**
 * Waits until `idSessao`, the request that records the login in the usage log, has ended, but two seconds at the
 * most.
 */
export async function aguardarSessao(idSessao: Promise<number | undefined>): Promise<void> {
  await atMost(ESPERA_MAXIMA, idSessao);
}
