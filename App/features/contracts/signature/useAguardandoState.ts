import {useEffect, useEffectEvent, useRef, useState} from 'react';

import {avaApi} from '@/api/ava/AvaApi';
import {mainApi} from '@/api/main/MainApi';
import {useHoldBack} from '@/core/hooks/useHoldBack';
import {useLoad} from '@/core/hooks/useLoad';
import {usePolling} from '@/core/hooks/usePolling';
import {useSend} from '@/core/hooks/useSend';
import {screenEvents} from '@/core/log/screenEvents';
import {goBack} from '@/core/navigation/goBack';
import {goBackTo, reset} from '@/core/navigation/navigate';
import {captureSession} from '@/core/session/captureSession';
import {useGlobalContextService} from '@/core/session/GlobalContextProvider';
import {codigoDaRegra, type DaRegra} from '../DaRegra';
import {concluirContrato} from './concluirContrato';
import {isAssinadoPeloResponsavel} from './isAssinadoPeloResponsavel';

const {useLogOpening} = screenEvents('ASSINATURA DO CONTRATO - AGUARDANDO');

const INTERVALO = 5000;

export function useAguardandoState(origem: DaRegra) {
  const api = mainApi();
  const ava = avaApi();
  const {userDetail} = useGlobalContextService();
  const prazo = useLoad(api.getDataExpiracaoAssinaturaContrato);
  /** Undefined until the first answer: `false` would tell an adult who has signed that a guardian must sign. */
  const [flAssinado, setFlAssinado] = useState<boolean>();
  const flConcluido = useRef(false);
  const {send: concluir, flEnviando} = useSend(() =>
    concluirContrato(api, userDetail, codigoDaRegra(origem)),
  );

  // Every answer counts, because a slow server answers a request only after the next one has been sent.
  async function verificar() {
    const isCurrent = captureSession();
    const flAgora = await isAssinadoPeloResponsavel(ava, api);
    if (flAgora === undefined || flConcluido.current || !isCurrent()) return;
    setFlAssinado(flAgora);
    if (!flAgora) return;
    flConcluido.current = true;
    void concluir();
  }

  useLogOpening();
  const aoAbrir = useEffectEvent(() => void verificar());
  useEffect(() => aoAbrir(), []);
  usePolling(() => void verificar(), INTERVALO, flAssinado === true);

  const flRegra = origem.flOrigemRegraAcesso === true;
  // Skips the screens in between, where nothing is left to sign.
  useHoldBack(() => flRegra && goBackTo('RegrasAcessoScreen'));
  const dsFim = flRegra ? 'Continuar' : 'Voltar para a lista';
  return {
    flAssinado,
    // Until the access rules are removed, the splash screen would ask for the signature once more.
    flConcluindo: flRegra && flEnviando,
    dtExpiracao: prazo.data?.dtExpiracao,
    dsBotao: flAssinado ? dsFim : 'Verificar mais tarde',
    onBotaoPress: () => {
      if (flAssinado && flRegra) reset('SplashScreen');
      else goBack();
    },
  };
}
