/*
 * Turns one pan gesture into the movement of the video, both for pulling the expanded video down
 * and for moving the mini-player about. Shared values hold the finger's progress, and the two
 * animated styles derive place, scale and opacity from them without a React render. On release of
 * the expanded video the hook asks its caller to minimise or expand; the new state then comes back
 * through `estado` and sets the shared values again.
 */
import {useEffectEvent, useLayoutEffect} from 'react';
import {usePanGesture} from 'react-native-gesture-handler';
import {useAnimatedStyle, useSharedValue} from 'react-native-reanimated';
import {scheduleOnRN} from 'react-native-worklets';

import type {EstadoPlayerAula} from '../public/EstadoPlayerAula';
import {
  aoAlcance,
  FIM_DO_ARRASTO,
  LIMIAR,
  lugarExpandido,
  lugarMinimizado,
  type Medidas,
  type Ponto,
} from './geometria';

// A finger that taps a button moves a little.
const MENOR_ARRASTO = 8;

interface Operacoes {
  onMaximizar: () => void;
  onMinimizar: () => void;
}

/** Both drags share one gesture: a second one would remount the video, which would start again. */
export function useArrastoDoPlayer(
  estado: EstadoPlayerAula,
  medidas: Medidas,
  {onMaximizar, onMinimizar}: Operacoes,
) {
  const {flMinimizado, flFullScreen} = estado;
  // Progress of the expanded video's drag, from 0 to FIM_DO_ARRASTO. It rests at the end while
  // minimised, which keeps the details transparent.
  const distancia = useSharedValue(0);
  // The finger's position for the mini-player, not the drawn one: it may run beyond the edges, and
  // `lugarMinimizado` clamps it when drawing.
  const lugar = useSharedValue<Ponto>({x: 0, y: 0});
  const inicio = useSharedValue<Ponto>({x: 0, y: 0});
  const toque = useSharedValue<Ponto>({x: 0, y: 0});
  // How far the finger had moved before the drag was recognised. The gesture's own values leave this out.
  const antes = useSharedValue<Ponto>({x: 0, y: 0});

  // An effect event reads the newest `flMinimizado` and `medidas` without making them
  // dependencies, so new measures alone don't send the mini-player back to its first place.
  const aoMudar = useEffectEvent(() => {
    distancia.set(flMinimizado ? FIM_DO_ARRASTO : 0);
    if (flMinimizado) lugar.set(medidas.primeiroLugar);
  });
  // Depends on the whole object: any new state snaps the video to its resting place. A layout
  // effect does so before the new look is painted.
  useLayoutEffect(() => aoMudar(), [estado]);

  const arrasto = usePanGesture({
    testID: 'arrasto-do-player',
    enabled: !flFullScreen,
    minDistance: MENOR_ARRASTO,
    onBegin: ({absoluteX, absoluteY}) => {
      toque.set({x: absoluteX, y: absoluteY});
    },
    onActivate: ({absoluteX, absoluteY, translationX, translationY}) => {
      const {x, y} = toque.get();
      // If the finger touched at 500 and the drag is recognised at 560 with a translation of 0, 60
      // points are kept here and added to each later translation.
      antes.set({x: absoluteX - x - translationX, y: absoluteY - y - translationY});
      // Starts from the clamped place. `onUpdate` adds the total movement to this fixed start, not
      // to the last position, so nothing accumulates.
      inicio.set(aoAlcance(medidas, lugar.get()));
    },
    onUpdate: ({translationX, translationY}) => {
      const [x, y] = [antes.get().x + translationX, antes.get().y + translationY];
      if (flMinimizado) lugar.set({x: inicio.get().x + x, y: inicio.get().y + y});
      else distancia.set(y);
    },
    onDeactivate: ({translationY}) => {
      if (flMinimizado) return;
      const flLonge = antes.get().y + translationY > LIMIAR;
      // Set here as well as in `aoMudar`, because a short drag may leave `estado` unchanged and
      // the effect would then not run.
      distancia.set(flLonge ? FIM_DO_ARRASTO : 0);
      // Gesture callbacks run on the UI thread, so the React callbacks must be scheduled on the RN
      // thread.
      scheduleOnRN(flLonge ? onMinimizar : onMaximizar);
    },
  });

  const video = useAnimatedStyle(() => {
    // An empty transform clears the last drag's offset and scale; otherwise the full-screen video
    // would stay shifted.
    if (flFullScreen) return {transform: []};
    const {x, y, escala} = flMinimizado
      ? lugarMinimizado(medidas, lugar.get())
      : lugarExpandido(medidas, distancia.get());
    return {transform: [{translateX: x}, {translateY: y}, {scale: escala}]};
  });
  // The details sink together with the video: at 150 of 300 points they are half transparent and
  // have moved by half of `fim.y`.
  const detalhes = useAnimatedStyle(() => ({
    opacity: 1 - distancia.get() / FIM_DO_ARRASTO,
    transform: [{translateY: lugarExpandido(medidas, distancia.get()).y}],
  }));

  return {arrasto, video, detalhes};
}
