import {Children, type ReactNode} from 'react';
import {StyleSheet, useWindowDimensions, View} from 'react-native';

interface Props {
  children: ReactNode;
  /** At the phone's normal text size. Fields that don't fit beside each other stand one below the other. */
  minWidth?: number;
  /** Only for fields without a margin. */
  rowGap?: number;
}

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
