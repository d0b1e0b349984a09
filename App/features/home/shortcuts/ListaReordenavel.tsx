/*
 * Shows the shortcuts as draggable rows in a scroll view, below a header that scrolls with them.
 * `useArrasto` holds the state of the drag for all rows, and each row's `onMover` gets its own
 * index added and is dropped if the target lies outside the list.
 */
import type {ReactElement} from 'react';
import {StyleSheet, useWindowDimensions, View} from 'react-native';
import Animated from 'react-native-reanimated';

import type {AtalhosHome} from './atalhos';
import {LinhaReordenavel} from './LinhaReordenavel';
import {useArrasto} from './useArrasto';

interface Props {
  atalhos: AtalhosHome;
  onMover: (de: number, para: number) => void;
  topo: ReactElement;
}

export function ListaReordenavel({atalhos, onMover, topo}: Props) {
  const {fontScale} = useWindowDimensions();
  // A line of text, 14 points above and below it, and the separator.
  const altura = 29 + Math.ceil(21 * fontScale);
  // `useArrasto` divides the dragged distance by `altura` to count rows, so it must match the
  // drawn height: 50 at `fontScale` 1, 57 at 1.3.
  const {lista, arrasto} = useArrasto(atalhos, altura);
  return (
    <Animated.ScrollView ref={lista}>
      {topo}
      {atalhos.map(({id, title}, indice) => (
        <LinhaReordenavel
          key={id}
          titulo={title}
          indice={indice}
          altura={altura}
          arrasto={arrasto}
          onMover={para => para >= 0 && para < atalhos.length && onMover(indice, para)}
        />
      ))}
      <View style={styles.fim} />
    </Animated.ScrollView>
  );
}

const styles = StyleSheet.create({
  fim: {height: 40},
});
