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

// How long to wait before the login sheet or the sheet for applicants opens again, in milliseconds. The sheet's
// closing animation has to end first.
const ESPERA_LOGIN = 300;
const ESPERA_INSCRICAO = 1000;

export function useAutenticacaoScreenState() {
  const {limparContext, limparSessao, ...context} = useGlobalContextService();
  const {setEstadoPlayer} = useAcessoAoPlayer();
  const loginRef = useRef<BottomSheetRef>(null);
  const inscricaoRef = useRef<BottomSheetRef>(null);
  const wait = useWait();

  const chegar = useEffectEvent(() => {
    setEstadoPlayer(estadoPlayerInicial);
    void limparSessao();
    void requestAllPermissions();
  });
  useEffect(() => chegar(), []);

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
      // If a login is still running, stops it, because the student wants to sign in anew. If the app is closed now,
      // its next start still tries the stopped login again.
      session.raise();
      void limparSessao();
      limparContext();
      reabrir(loginRef, ESPERA_LOGIN);
    },
    onInscrevaSePress: () => {
      void session.signOut();
      navigate('CaptacaoInscricaoWrapperScreen', {screen: 'CaptacaoInscricaoFormularioMeusDadosScreen'});
    },
    onMinhaInscricaoPress: () => {
      void session.signOut();
      reabrir(inscricaoRef, ESPERA_INSCRICAO);
    },
    onPortalExtensaoPress: () => void links.open(`${EnvironmentConfig.baseURLWeb}/#!/extensao`),
    onRecuperarSenhaPress: () => navigate('EsqueciSenhaScreen'),
  };
}
