import {useEffect, useRef} from 'react';

import type {InscricaoCaptacao} from '../../../api/gateway/candidatoTypes';
import type {Codigo} from '../../../api/types';
import {useOnTop} from '../../../core/hooks/useOnTop';
import {useHoldBack} from '../../../core/hooks/useHoldBack';
import {useReloadAfterSave} from '../../../core/hooks/useReloadAfterSave';
import {navigationRef, replace, reset} from '../../../core/navigation/navigate';
import {webData} from '../../../core/platform/phone/webData';
import {useStorageService} from '../../../core/session/useStorageService';
import type {ToastHostRef} from '../../../shared/toasts/toast';
import {useMenuDaInscricao} from './useMenuDaInscricao';
import {usePagamentoCartao} from './usePagamentoCartao';
import {useSituacaoDaInscricao} from './useSituacaoDaInscricao';

export function useCaptacaoAcompanhamentoFinalizarMatriculaState(inscricao: InscricaoCaptacao) {
  const toastRef = useRef<ToastHostRef>(null);
  const storage = useStorageService();
  const isOnTop = useOnTop();
  const situacao = useSituacaoDaInscricao(inscricao);
  // Applicants don't sign out: the payment pages would still know the one before.
  useEffect(() => webData.clear(), []);
  // Always unseen: a load in sight would replace the steps, and with them the files that the applicant has picked there.
  useReloadAfterSave({fetch: situacao.refresh, refresh: situacao.refresh});

  // After an application that began at the look-up nothing lies below this screen.
  useHoldBack(() => {
    if (navigationRef.canGoBack()) return false;
    replace('LoginScreen');
    return true;
  });

  const menu = useMenuDaInscricao(() => void situacao.refresh());
  // A reading may tell of a payment at the bank while the card page is on its way.
  const flPaga = situacao.timeline.some(({flPrimeiraMensalidadePaga}) => flPrimeiraMensalidadePaga);
  const pagamentoCartao = usePagamentoCartao(inscricao, flPaga || menu.abaAtiva !== 'inscricao');

  return {
    ...situacao,
    ...menu,
    ...pagamentoCartao,
    toastRef,
    /** The login form begins with the new R.A. */
    onAcessarAreaAluno: async (nrAluno: Codigo | null | undefined) => {
      await storage.set('usernameLoginRaOuCpf', `${nrAluno ?? ''}`).catch(() => undefined);
      if (isOnTop()) reset('LoginScreen');
    },
  };
}
