import {useEffect, useEffectEvent} from 'react';

import {orientation} from '@/core/platform/phone/orientation';
import {waitInFront} from '@/core/platform/phone/waitInFront';
import {wholeScreen} from '@/core/platform/phone/wholeScreen';
import {systemToast} from '@/shared/toasts/systemToast';
import {usePlayerVideoLogState} from '../sheets/usePlayerVideoLogState';
import {flAoVivo} from '../state/dadosDaAula';
import {aoFalhar, aoTentarDeNovo} from '../state/enderecos';
import {PLAYER_STATES, type PlayerState} from '../state/EstadoDaAula';
import {aoCarregar, aoParar, aoProgredir, irPara} from '../state/lugar';
import {useAulaEmVigor, usePlayerDaAula} from '../state/PlayerDaAula';
import {vistaDa} from './vistaDa';

const ESPERA_ERRO = 3000;

/** Reacts to the events of the video and to the student's taps on the controls. */
export function useVideoPlayerAulaState() {
  const {aula, estado, onMaximizar, onTelaCheia, onSairDaTelaCheia} = usePlayerDaAula();
  const {flFullScreen} = estado;
  const data = useAulaEmVigor(({data}) => data);
  const log = usePlayerVideoLogState(data?.cdTela, data?.cdShortName, data?.cdTipo);

  const registrar = useEffectEvent((evento: 'entrouFullScreen' | 'saiuFullScreen') => {
    const idAula = aula.ler().data?.aula.id;
    if (idAula !== undefined) log[evento](idAula);
  });
  const sair = useEffectEvent(onSairDaTelaCheia);
  useEffect(() => {
    if (!flFullScreen) return undefined;
    orientation.lock('landscape');
    wholeScreen.enter();
    registrar('entrouFullScreen');
    const remove = wholeScreen.onLeft(() => sair());
    // This clean-up also runs if the player is closed while it is in full screen.
    return () => {
      remove();
      orientation.lock('portrait');
      wholeScreen.leave();
      registrar('saiuFullScreen');
    };
  }, [flFullScreen]);
  // This effect must stand after the one above. When the player closes, React runs the clean-ups in this order, so
  // `unlock` comes last. Otherwise the screen would stay locked upright.
  useEffect(() => {
    orientation.lock('portrait');
    return () => orientation.unlock();
  }, []);

  const onFullScreen = () => {
    if (flFullScreen) return onSairDaTelaCheia();
    const {flTelaCheia} = vistaDa(aula.ler());
    if (flTelaCheia) onTelaCheia();
    else systemToast('Modo tela cheia não disponível enquanto a aula esteja carregando ou inacessível');
  };

  return {
    onLoad: (video: Parameters<typeof aoCarregar>[1]) => aula.mudar(antes => aoCarregar(antes, video)),
    onProgress: (currentTime: number) => aula.mudar(antes => aoProgredir(antes, currentTime)),
    onPausedChange: (paused: boolean) => aula.mudar(antes => aoParar(antes, paused)),
    onEnd: () => {
      onSairDaTelaCheia();
      aula.mudar({playerState: PLAYER_STATES.ENDED});
    },
    onError: () => {
      const {dsLinkAtivo} = aula.ler();
      if (dsLinkAtivo) log.erroReproducao(dsLinkAtivo);
      aula.mudar(aoFalhar);
      const {carga, flEsperandoDelay, uri} = aula.ler();
      if (!uri && flFullScreen) onSairDaTelaCheia();
      if (!flEsperandoDelay) return;
      waitInFront(ESPERA_ERRO, () => {
        // Does nothing if another class or another attempt has begun during the wait.
        if (aula.ler().carga === carga) aula.mudar(aoTentarDeNovo);
      });
    },
    onPaused: (playerState: PlayerState) => aula.mudar({playerState}),
    onSeek: (seconds: number) => {
      if (!flAoVivo(aula.ler().data)) aula.mudar(irPara(seconds));
    },
    onReplay: () => aula.mudar({...irPara(0), playerState: PLAYER_STATES.PLAYING}),
    onFullScreen,
    onFullScreenDaBarra: () => {
      onMaximizar();
      onFullScreen();
    },
  };
}
