import {Children, type ReactNode} from 'react';
import {StyleSheet, useWindowDimensions, View} from 'react-native';

interface Props {
  children: ReactNode;
  /** What a field needs for its label, with the phone's usual text size. Those with less stand one below the other. */
  minWidth?: number;
  /** Between fields that stand one below the other and keep no distance themselves. */
  rowGap?: number;
}

/** Fields side by side, each as wide as the others. */
export function FieldRow({children, minWidth = 150, rowGap}: Props) {
  const {fontScale} = useWindowDimensions();
  return (
    <View style={[styles.row, {rowGap}]}>
      {Children.map(children, field =>
        field ? <View style={[styles.field, {minWidth: minWidth * fontScale}]}>{field}</View> : null,
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', flexWrap: 'wrap', columnGap: 10},
  field: {flexGrow: 1, flexShrink: 1, flexBasis: 0, maxWidth: '100%'},
});
