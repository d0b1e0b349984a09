/*
 * Draws one row of the reorderable list, with a handle that moves it by dragging, by screen reader
 * actions or by arrow keys. The gesture writes to the shared values in `arrasto`, and every row
 * reads them in its animated style to find its own offset, so a drag needs no React render. Only
 * when the finger lets go at a new index does `onMover` run on the React side. The other two ways
 * call `onMover` directly and never touch `arrasto`.
 */
import {StyleSheet, View} from 'react-native';
import {GestureDetector, usePanGesture} from 'react-native-gesture-handler';
import Animated, {useAnimatedStyle, withTiming} from 'react-native-reanimated';
import {scheduleOnRN} from 'react-native-worklets';

import {SharedIconComponent} from '@/shared/buttons/SharedIconComponent';
import {SharedTextoBody1Component} from '@/shared/texts/SharedTextoBody1Component';
import {Colors} from '@/theme/Colors';
import {moderateScale} from '@/theme/moderateScale';
import {useTemaService} from '@/theme/useTemaService';
import type {Arrasto} from './useArrasto';

interface Props {
  titulo: string;
  /**
   * Counts from 0; the title and the screen reader value show it plus 1.
   */
  indice: number;
  /**
   * Has to be the same for all rows, because a neighbour moves aside by its own `altura` to fill
   * or open the gap.
   */
  altura: number;
  arrasto: Arrasto;
  onMover: (para: number) => void;
}

const RAPIDO = {duration: 150};

export function LinhaReordenavel({titulo, indice, altura, arrasto, onMover}: Props) {
  const {colors} = useTemaService();
  const {de, para, distancia, comecar, seguir} = arrasto;

  const pan = usePanGesture({
    minDistance: 0,
    // With `minDistance` 0 the finger needn't travel before the drag starts.
    onActivate: () => comecar(indice),
    onUpdate: ({absoluteY, translationY}) => seguir(absoluteY, translationY),
    onFinalize: () => {
      // `onFinalize` also runs for a gesture that never became active. `de` then isn't this row's
      // index, and a drag of another row must go on.
      if (de.get() !== indice) return;
      // The order stays the same here, and only a new one would end the drag.
      if (para.get() === indice) de.set(-1);
      else scheduleOnRN(onMover, para.get());
    },
  });

  const lugar = useAnimatedStyle(() => {
    // No `withTiming` here: once the new order is rendered, the row already has its new place, and
    // an offset that faded out slowly would show it sliding in from a wrong one.
    if (de.get() === -1) return {zIndex: 0, transform: [{translateY: 0}], boxShadow: 'none'};
    if (de.get() === indice)
      return {
        zIndex: 1,
        transform: [{translateY: distancia.get()}],
        boxShadow: `0 2px 8px ${Colors.blackOpacity30}`,
      };
    // With `altura` 50, dragging row 1 to 3 moves rows 2 and 3 up by 50; dragging row 3 to 1 moves
    // rows 1 and 2 down by 50. The rest stay at 0.
    const passouAbaixo = indice > de.get() && indice <= para.get();
    const passouAcima = indice < de.get() && indice >= para.get();
    const desvio = passouAbaixo ? -altura : passouAcima ? altura : 0;
    return {zIndex: 0, transform: [{translateY: withTiming(desvio, RAPIDO)}], boxShadow: 'none'};
  });

  return (
    <Animated.View
      style={[
        styles.linha,
        {height: altura, backgroundColor: colors.surface, borderBottomColor: colors.surfaceVariant},
        lugar,
      ]}>
      <SharedTextoBody1Component numberOfLines={1} style={styles.titulo}>
        {`#${indice + 1}.  ${titulo}`}
      </SharedTextoBody1Component>
      <GestureDetector gesture={pan}>
        <View
          accessible
          focusable
          role="slider"
          accessibilityLabel={`Posição de ${titulo}`}
          accessibilityValue={{text: String(indice + 1)}}
          accessibilityActions={[
            {name: 'increment', label: 'Mover para baixo'},
            {name: 'decrement', label: 'Mover para cima'},
          ]}
          onAccessibilityAction={({nativeEvent: {actionName}}) =>
            onMover(actionName === 'increment' ? indice + 1 : indice - 1)
          }
          onKeyDown={({nativeEvent: {key}}) => {
            // At either end this gives -1 or the length of the list, which `ListaReordenavel`
            // ignores.
            if (key === 'ArrowDown') onMover(indice + 1);
            if (key === 'ArrowUp') onMover(indice - 1);
          }}
          style={styles.alca}>
          <SharedIconComponent
            type="MaterialCommunityIcons"
            name="drag"
            size={moderateScale(30)}
            color={colors.onSurface}
          />
        </View>
      </GestureDetector>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  linha: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: 20,
    borderBottomWidth: 1,
  },
  titulo: {flex: 1},
  alca: {width: 68, height: '100%', alignItems: 'center', justifyContent: 'center', cursor: 'pointer'},
});
