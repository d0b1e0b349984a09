import {Fragment, type ReactElement} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {useTileColumns} from '@/theme/useTileColumns';

// A little less than a half and a third, because the tiles grow until they fill their row.
const WIDTHS = {2: '45%', 3: '30%'} as const;

interface Props<T> {
  items: readonly T[];
  keyOf: (item: T) => string;
  /** The tile must take `width` as its `flexBasis` and grow from there. */
  tile: (item: T, width: `${number}%`) => ReactElement;
  style?: StyleProp<ViewStyle>;
}

/** Invisible tiles fill the last row, so that its tiles are as wide as the others. */
export function TileGrid<T>({items, keyOf, tile, style}: Props<T>) {
  const columns = useTileColumns();
  const width = WIDTHS[columns];
  const emptyCount = (columns - (items.length % columns)) % columns;
  return (
    <View style={[styles.grid, style]}>
      {items.map(item => (
        <Fragment key={keyOf(item)}>{tile(item, width)}</Fragment>
      ))}
      {Array.from({length: emptyCount}, (_, index) => (
        <View key={index} style={[styles.empty, {flexBasis: width}]} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: {flexDirection: 'row', flexWrap: 'wrap', gap: 5},
  empty: {flexGrow: 1},
});
