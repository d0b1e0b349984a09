/*
 * Records an access in the usage log and keeps the answer on the device. For a login,
 * `salvarSessao` sends the record through `aguardar`, so an answer that arrives after the session
 * has changed is not stored.
 */
import {DeviceInfoService} from '@/core/device/DeviceInfoService';
import {logUtil} from '@/core/log/logUtil';
import {type CreatedSession, sessionText} from '@/core/log/sessaoBuilder';
import {keyValue} from '@/core/platform/storage/keyValue';
import {loginNameOf} from '@/core/texts/loginNameOf';
import type {Login} from './Login';

/**
 * A phone gives 'CELULAR', an emulated tablet 'TABLET (EMULADOR ANDROID)'.
 */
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

export async function salvarSessao({nome, aguardar}: Login, token: string): Promise<void> {
  const sessao = await aguardar(registrarAcesso(loginNameOf(nome), token));
  // Without an id the entries of storage stay untouched, as `String` would otherwise store the
  // text 'undefined'.
  if (sessao?.id) await keyValue.multiSet(entradasDaSessao(sessao));
}
