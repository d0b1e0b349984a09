import {useEffect, useEffectEvent, useRef, useState} from 'react';
import {cancelAnimation, useAnimatedStyle, useSharedValue, withTiming} from 'react-native-reanimated';

import {screenReader} from '../../../core/platform/phone/screenReader';

const FADE_MS = 300;
const FADE_OUT_DELAY_MS = 5000;

type Fase = 'aparecendo' | 'visivel' | 'sumindo' | 'oculto';

/**
 * Fades the controls in and out. They show at first, and hide by themselves unless the video is paused. Under a screen
 * reader they stay: it finds nothing else that would bring them back.
 */
export function useControlesVisiveis() {
  const [flVisivel, setFlVisivel] = useState(true);
  const opacity = useSharedValue(1);
  const fase = useRef<Fase>('visivel');
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const flLeitorDeTela = useRef(false);

  const depois = (ms: number, action: () => void) => {
    clearTimeout(timer.current);
    timer.current = setTimeout(action, ms);
  };
  const fade = (para: Fase, toValue: number, onEnd: () => void) => {
    fase.current = para;
    opacity.set(withTiming(toValue, {duration: FADE_MS}));
    depois(FADE_MS, onEnd);
  };

  const ocultar = () =>
    fade('sumindo', 0, () => {
      fase.current = 'oculto';
      setFlVisivel(false);
    });
  const ocultarDepois = () =>
    depois(FADE_OUT_DELAY_MS, () => {
      if (!flLeitorDeTela.current) ocultar();
    });
  const mostrar = () => {
    setFlVisivel(true);
    fade('aparecendo', 1, () => {
      fase.current = 'visivel';
      ocultarDepois();
    });
  };

  /** They stay as they are, at whatever opacity a fade has reached. */
  const manter = () => {
    const flAparecendo = fase.current === 'aparecendo';
    clearTimeout(timer.current);
    cancelAnimation(opacity);
    fase.current = 'visivel';
    setFlVisivel(true);
    if (flAparecendo) ocultarDepois();
  };

  const aoAbrir = useEffectEvent(ocultarDepois);
  useEffect(() => {
    aoAbrir();
    return () => clearTimeout(timer.current);
  }, []);

  const aoMudarLeitor = useEffectEvent((isOn: boolean) => {
    flLeitorDeTela.current = isOn;
    if (isOn && fase.current !== 'visivel') mostrar();
  });
  useEffect(() => screenReader.watch(isOn => aoMudarLeitor(isOn)), []);

  return {
    flVisivel,
    opacidade: useAnimatedStyle(() => ({opacity: opacity.get()})),
    alternar: () => (fase.current === 'oculto' ? mostrar() : ocultar()),
    manter,
    ocultarDepois,
  };
}
