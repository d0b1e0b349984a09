/*
 * Decides when the controls over a video are seen and fades them in and out. A phase and a single
 * timer, both kept in refs, drive it: taps, pauses, loading and the screen reader move the phase,
 * and the timer ends a fade or starts the hiding. `flVisivel` says whether the controls are
 * mounted, and the opacity is animated separately.
 */
import {useEffect, useEffectEvent, useRef, useState} from 'react';
import {cancelAnimation, useAnimatedStyle, useSharedValue, withTiming} from 'react-native-reanimated';

import {screenReader} from '@/core/platform/phone/screenReader';

const FADE_MS = 300;
const FADE_OUT_DELAY_MS = 5000;

type Fase = 'aparecendo' | 'visivel' | 'sumindo' | 'oculto';

export function useControlesVisiveis(flCarregando: boolean, flParado: boolean) {
  const [flVisivel, setFlVisivel] = useState(true);
  const opacity = useSharedValue(1);
  const fase = useRef<Fase>('visivel');
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // With a screen reader the controls always stay, because its user would have no way to bring them back.
  const flLeitorDeTela = useRef(false);
  // A ref, so that a timer set earlier sees at its end whether the video is loading by then.
  const flEspera = useRef(flCarregando);

  // One timer serves both the delay and the fades, so each new step cancels the pending one.
  const depois = (ms: number, action: () => void) => {
    clearTimeout(timer.current);
    timer.current = setTimeout(action, ms);
  };
  const fade = (para: Fase, toValue: number, onEnd: () => void) => {
    fase.current = para;
    opacity.set(withTiming(toValue, {duration: FADE_MS}));
    depois(FADE_MS, onEnd);
  };

  // The controls are unmounted only once the fade has ended, 300 ms later.
  const ocultar = () =>
    fade('sumindo', 0, () => {
      fase.current = 'oculto';
      setFlVisivel(false);
    });
  const ocultarDepois = () =>
    depois(FADE_OUT_DELAY_MS, () => {
      if (!flLeitorDeTela.current && !flEspera.current) ocultar();
    });
  // Mounts the controls before the fade, which would otherwise have nothing to show. `aoFim`
  // replaces the usual delay for hiding.
  const mostrar = (aoFim = ocultarDepois) => {
    setFlVisivel(true);
    fade('aparecendo', 1, () => {
      fase.current = 'visivel';
      aoFim();
    });
  };

  // Stops a fade where it is: the controls then stay partly transparent.
  const manter = () => {
    // Read before the phase is overwritten below.
    const flAparecendo = fase.current === 'aparecendo';
    clearTimeout(timer.current);
    cancelAnimation(opacity);
    fase.current = 'visivel';
    setFlVisivel(true);
    if (flAparecendo) ocultarDepois();
  };

  const aoMudarVideo = useEffectEvent(() => {
    const flFora = fase.current === 'oculto' || fase.current === 'sumindo';
    flEspera.current = flCarregando;
    // A playing video restarts the delay for controls that are seen. One that stops or loads
    // brings hidden controls back without a delay for hiding.
    if (!flCarregando && !flParado) {
      if (!flFora) ocultarDepois();
    } else if (flFora) mostrar(() => undefined);
  });
  useEffect(() => aoMudarVideo(), [flCarregando, flParado]);
  useEffect(() => () => clearTimeout(timer.current), []);

  const aoMudarLeitor = useEffectEvent((isOn: boolean) => {
    flLeitorDeTela.current = isOn;
    // Also catches controls that are just fading out.
    if (isOn && fase.current !== 'visivel') mostrar();
  });
  useEffect(() => screenReader.watch(isOn => aoMudarLeitor(isOn)), []);

  return {
    flVisivel,
    opacidade: useAnimatedStyle(() => ({opacity: opacity.get()})),
    alternar: () => {
      if (fase.current === 'oculto') mostrar();
      else if (!flCarregando) ocultar();
    },
    manter,
    ocultarDepois,
  };
}
