/*
 * Asks the server on mount whether the student has sponsored data, starts or stops it accordingly
 * and shows the server's message, if there is one.
 */
import {useEffect, useEffectEvent} from 'react';

import {dataOf} from '@/core/http/dataOf';
import {sponsoredData} from '@/core/platform/services/sponsoredData';
import {captureSession} from '@/core/session/captureSession';
import type {ToastRef} from '@/shared/toasts/toast';
import {ToastUtil} from '@/shared/toasts/ToastUtil';
import {useInternetPatrocinadaContextService} from './InternetPatrocinadaContextProvider';
import {useInternetPatrocinadaService} from './useInternetPatrocinadaService';

const DURACAO_AVISO = 10000;

export function useAcessoInternetPatrocinada(toastRef: ToastRef) {
  const patrocinio = useInternetPatrocinadaContextService();
  const {consultarAcessoInternetPatrocinada} = useInternetPatrocinadaService();

  // As an effect event it sees the latest context and `toastRef` without being a dependency, so
  // toggling doesn't send the request again.
  const inicializar = useEffectEvent(async () => {
    const isCurrent = captureSession();
    const data = dataOf(await consultarAcessoInternetPatrocinada());
    // The account may have changed during the request; its answer then no longer applies.
    if (!isCurrent()) return;
    // Only an exact `true` starts the service; an answer without data stops it.
    const flInternet = data?.flInternet === true;
    void (flInternet ? patrocinio.startSponsoredData() : patrocinio.stopSponsoredData());
    if (!data?.dsMensagem || typeof data.dsMensagem !== 'string') return;
    ToastUtil.mostrar({
      dsTitulo: 'Internet Patrocinada',
      dsSubtitulo: data.dsMensagem,
      config: flInternet ? ToastUtil.getSuccessConfig : ToastUtil.getInfoConfig,
      ref: toastRef,
      duration: DURACAO_AVISO,
    });
  });

  const {useSponsoredData: ouvirOperadora} = patrocinio;
  useEffect(() => {
    if (!sponsoredData.isAvailable()) return undefined;
    void inicializar();
    // The returned function ends the subscription on unmount.
    return ouvirOperadora();
  }, [ouvirOperadora]);
}
