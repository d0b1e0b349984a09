/*
 * Plays whole drags through the real gesture and records which operation the hook asks for when
 * the finger lets go. The distances stand on both sides of the threshold of 100 points and include
 * the movement made before the drag was recognised.
 */
import {act, render} from '@testing-library/react-native';
import {View} from 'react-native';
import {GestureDetector, GestureHandlerRootView, State} from 'react-native-gesture-handler';
import {fireGestureHandler, getByGestureTestId} from 'react-native-gesture-handler/jest-utils';

import {estadoPlayerInicial} from '../public/EstadoPlayerAula';
import {medidasDoPlayer} from './geometria';
import {useArrastoDoPlayer} from './useArrastoDoPlayer';

const medidas = medidasDoPlayer({width: 400, height: 800}, false);

// How far the finger has already moved when a quick movement is recognised as a drag.
const ANTES = 60;

test.each([
  ['100 points down', 100, false, ['expandir']],
  ['101 points down', 101, false, ['minimizar']],
  ['upwards', -200, false, ['expandir']],
  ['about the screen as the mini-player', 300, true, []],
])('let go %s', async (_, distancia, flMinimizado, esperado) => {
  // An array rather than a flag, so that a second call or a call in the wrong direction fails too.
  const chamadas: string[] = [];
  const operacoes = {
    onMaximizar: () => void chamadas.push('expandir'),
    onMinimizar: () => void chamadas.push('minimizar'),
  };
  // Built once outside `Video`: a new object at each render would run the hook's layout effect
  // again and reset the drag.
  const estado = {...estadoPlayerInicial, flExpandirPlayer: !flMinimizado, flMinimizado};
  function Video() {
    const {arrasto} = useArrastoDoPlayer(estado, medidas, operacoes);
    return (
      <GestureDetector gesture={arrasto}>
        <View />
      </GestureDetector>
    );
  }
  await render(<Video />, {wrapper: GestureHandlerRootView});
  // ACTIVE comes 60 points below the touch with a translation of 0, as after a quick movement. For
  // 101 points the END event carries a translation of only 41, so the case passes only if the hook
  // adds the missing 60.
  await act(() =>
    fireGestureHandler(getByGestureTestId('arrasto-do-player'), [
      {state: State.BEGAN, absoluteY: 500},
      {state: State.ACTIVE, absoluteY: 500 + ANTES, translationY: 0},
      {state: State.END, absoluteY: 500 + distancia, translationY: distancia - ANTES},
    ]),
  );
  // As the mini-player the expected list is empty, because letting it go only leaves it where it
  // is.
  expect(chamadas).toEqual(esperado);
});
