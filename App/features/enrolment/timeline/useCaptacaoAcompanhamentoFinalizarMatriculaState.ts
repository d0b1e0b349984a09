import {useEffect, useRef} from 'react';

import type {InscricaoCaptacao} from '@/api/gateway/candidatoTypes';
import type {Codigo} from '@/api/types';
import {useHoldBack} from '@/core/hooks/useHoldBack';
import {useOnTop} from '@/core/hooks/useOnTop';
import {useReloadAfterSave} from '@/core/hooks/useReloadAfterSave';
import {navigationRef, replace, reset} from '@/core/navigation/navigate';
import {webData} from '@/core/platform/phone/webData';
import {useStorageService} from '@/core/session/useStorageService';
import type {ToastHostRef} from '@/shared/toasts/toast';
import {useMenuDaInscricao} from './useMenuDaInscricao';
import {usePagamentoCartao} from './usePagamentoCartao';
import {useSituacaoDaInscricao} from './useSituacaoDaInscricao';

export function useCaptacaoAcompanhamentoFinalizarMatriculaState(inscricao: InscricaoCaptacao) {
  const toastRef = useRef<ToastHostRef>(null);
  const storage = useStorageService();
  const isOnTop = useOnTop();
  const situacao = useSituacaoDaInscricao(inscricao);
  // Deletes the cookies of web pages. Applicants never sign out, so the payment pages would otherwise still know the
  // previous applicant.
  useEffect(() => webData.clear(), []);
  // Reloads only in the background. A visible load would replace the steps, and the applicant would lose the files
  // chosen there.
  useReloadAfterSave({fetch: situacao.refresh, refresh: situacao.refresh});

  // If there is no earlier screen to go back to, the login screen opens. That happens if the person applied for the
  // course in the app just before.
  useHoldBack(() => {
    if (navigationRef.canGoBack()) return false;
    replace('LoginScreen');
    return true;
  });

  const menu = useMenuDaInscricao(() => void situacao.refresh());
  // Whether the first fee is already paid. A reload may show this while the page for card payment is still loading.
  // That page then doesn't open.
  const flPaga = situacao.timeline.some(({flPrimeiraMensalidadePaga}) => flPrimeiraMensalidadePaga);
  const pagamentoCartao = usePagamentoCartao(inscricao, flPaga || menu.abaAtiva !== 'inscricao');

  return {
    ...situacao,
    ...menu,
    ...pagamentoCartao,
    toastRef,
    /**
     * Stores the new student's number (R.A.), so that the login form already contains it, and opens the login screen.
     */
    onAcessarAreaAluno: async (nrAluno: Codigo | null | undefined) => {
      await storage.set('usernameLoginRaOuCpf', `${nrAluno ?? ''}`).catch(() => undefined);
      if (isOnTop()) reset('LoginScreen');
    },
  };
}
