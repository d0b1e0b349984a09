/*
 * Supplies the login screen with its greeting, sheet refs and press handlers. Arriving there
 * resets the player, clears the session and asks for the permissions. Signing in and both
 * enrolment paths end the current session before they go on, while the portal and the password
 * recovery leave it alone.
 */
import {useEffect, useEffectEvent, useRef} from 'react';

import {requestAllPermissions} from '@/core/device/permissionUtil';
import {useWait} from '@/core/hooks/useWait';
import {navigate} from '@/core/navigation/navigate';
import {links} from '@/core/platform/phone/links';
import {useGlobalContextService} from '@/core/session/GlobalContextProvider';
import {session} from '@/core/session/session';
import {EnvironmentConfig} from '@/core/settings/EnvironmentConfig';
import {estadoPlayerInicial} from '@/features/player/public/EstadoPlayerAula';
import {useAcessoAoPlayer} from '@/features/player/public/WrapperAssistirAulaContext';
import type {BottomSheetRef} from '@/shared/sheets/SharedBottomSheetComponent';
import {saudacao} from './saudacao';
import {useEntrar} from './useEntrar';

// A sheet that is still open has to close first.
const ESPERA_LOGIN = 300;
const ESPERA_INSCRICAO = 1000;

export function useAutenticacaoScreenState() {
  // What remains in context holds the last user's data, from which the greeting is made.
  const {limparContext, limparSessao, ...context} = useGlobalContextService();
  const {setEstadoPlayer} = useAcessoAoPlayer();
  const loginRef = useRef<BottomSheetRef>(null);
  const inscricaoRef = useRef<BottomSheetRef>(null);
  const wait = useWait();

  // As an effect event it isn't a dependency, so the arrival runs on mount and not again when the
  // context changes.
  const chegar = useEffectEvent(() => {
    setEstadoPlayer(estadoPlayerInicial);
    void limparSessao();
    void requestAllPermissions();
  });
  useEffect(() => chegar(), []);

  // The ref is read again after the wait, so nothing happens if the sheet is gone by then.
  const reabrir = (sheet: typeof loginRef, espera: number) => {
    sheet.current?.close();
    wait(espera, () => sheet.current?.open());
  };

  return {
    saudacao: saudacao(context),
    loginRef,
    inscricaoRef,
    entrar: useEntrar(),
    onEntrarPress: () => {
      // Stops a login that is still running. The next start of the app would still try it again.
      session.raise();
      void limparSessao();
      limparContext();
      reabrir(loginRef, ESPERA_LOGIN);
    },
    // The sign-out isn't awaited, so the form opens at once.
    onInscrevaSePress: () => {
      void session.signOut();
      navigate('CaptacaoInscricaoWrapperScreen', {screen: 'CaptacaoInscricaoFormularioMeusDadosScreen'});
    },
    // The sign-out runs on while the sheet waits to open.
    onMinhaInscricaoPress: () => {
      void session.signOut();
      reabrir(inscricaoRef, ESPERA_INSCRICAO);
    },
    onPortalExtensaoPress: () => void links.open(`${EnvironmentConfig.baseURLWeb}/#!/extensao`),
    onRecuperarSenhaPress: () => navigate('EsqueciSenhaScreen'),
  };
}
