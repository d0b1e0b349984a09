import {Children, type ReactNode} from 'react';
import {StyleSheet, useWindowDimensions, View} from 'react-native';

interface Props {
  children: ReactNode;
  /** What a field needs for its label, with the phone's usual text size. Those with less stand one below the other. */
  largura?: number;
  /** Between fields that stand one below the other and keep no distance themselves. */
  rowGap?: number;
}

/** Fields side by side, each as wide as the others. */
export function Linha({children, largura = 150, rowGap}: Props) {
  const {fontScale} = useWindowDimensions();
  return (
    <View style={[styles.linha, {rowGap}]}>
      {Children.map(children, campo =>
        campo ? <View style={[styles.campo, {minWidth: largura * fontScale}]}>{campo}</View> : null,
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  linha: {flexDirection: 'row', flexWrap: 'wrap', columnGap: 10},
  campo: {flexGrow: 1, flexShrink: 1, flexBasis: 0, maxWidth: '100%'},
});
