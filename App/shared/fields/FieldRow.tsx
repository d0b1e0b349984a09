import {Children, type ReactNode} from 'react';
import {StyleSheet, useWindowDimensions, View} from 'react-native';

interface Props {
  children: ReactNode;
  /**
   * The width that a field needs to show its label at the phone's normal text size. If the row is too narrow for
   * that, the fields stand one below the other.
   */
  minWidth?: number;
  /** The distance between fields that stand one below the other. Only needed for fields without a margin. */
  rowGap?: number;
}

/** Places fields side by side, all with the same width. */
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
