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
  // The payment pages would still know an applicant whose steps were opened before.
  useEffect(() => webData.clear(), []);
  // A visible load would replace the steps, and the applicant would lose the files chosen there.
  useReloadAfterSave({fetch: situacao.refresh, refresh: situacao.refresh});

  // There may be no earlier screen if the person has just applied in the app.
  useHoldBack(() => {
    if (navigationRef.canGoBack()) return false;
    replace('LoginScreen');
    return true;
  });

  const menu = useMenuDaInscricao(() => void situacao.refresh());
  // A reload may show that the fee is paid while the page for card payment is still loading.
  const flPaga = situacao.timeline.some(({flPrimeiraMensalidadePaga}) => flPrimeiraMensalidadePaga);
  const pagamentoCartao = usePagamentoCartao(inscricao, flPaga || menu.abaAtiva !== 'inscricao');

  return {
    ...situacao,
    ...menu,
    ...pagamentoCartao,
    toastRef,
    /** The login form then already contains the new student's number. */
    onAcessarAreaAluno: async (nrAluno: Codigo | null | undefined) => {
      await storage.set('usernameLoginRaOuCpf', `${nrAluno ?? ''}`).catch(() => undefined);
      if (isOnTop()) reset('LoginScreen');
    },
  };
}
