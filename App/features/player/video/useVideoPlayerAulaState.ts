/*
 * Binds one player's events to the shared class state and to the phone's orientation and
 * full-screen mode. Handlers read that state with `aula.ler()` at the moment of the event and
 * write it with `aula.mudar`, so they don't depend on the values of the last render. Full screen
 * runs the other way: the handlers ask the player for a change of `flFullScreen`, and an effect
 * then turns the phone and logs the change.
 */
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

export function useVideoPlayerAulaState() {
  const {aula, estado, onMaximizar, onTelaCheia, onSairDaTelaCheia} = usePlayerDaAula();
  const {flFullScreen} = estado;
  const data = useAulaEmVigor(({data}) => data);
  const log = usePlayerVideoLogState(data?.cdTela, data?.cdShortName, data?.cdTipo);

  // As an effect event it sees the latest `log` without being a dependency, so a new `log` can't
  // make the effect leave and re-enter full screen. Without a class id nothing is logged.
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
    // Also runs if the player is closed in full screen.
    return () => {
      // The listener goes before `wholeScreen.leave()`, so that this exit isn't reported back
      // through `onLeft` as one more request to leave.
      remove();
      orientation.lock('portrait');
      wholeScreen.leave();
      registrar('saiuFullScreen');
    };
  }, [flFullScreen]);
  // Must stand after the effect above: its clean-up has to come last, or the screen stays locked upright.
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
      // Read before `aoFalhar` changes the state, so the log names the link that was in use when
      // playback failed.
      const {dsLinkAtivo} = aula.ler();
      if (dsLinkAtivo) log.erroReproducao(dsLinkAtivo);
      aula.mudar(aoFalhar);
      // Read again because `aoFalhar` has just decided whether an address is left and whether a
      // retry is due. `carga` identifies this attempt for the check after the wait.
      const {carga, flEsperandoDelay, uri} = aula.ler();
      if (!uri && flFullScreen) onSairDaTelaCheia();
      if (!flEsperandoDelay) return;
      waitInFront(ESPERA_ERRO, () => {
        // Another class or another attempt may have begun during the wait.
        if (aula.ler().carga === carga) aula.mudar(aoTentarDeNovo);
      });
    },
    onPaused: (playerState: PlayerState) => aula.mudar({playerState}),
    onSeek: (seconds: number) => {
      // A live class ignores seeking.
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
