/*
 * Lays cards in a horizontal row that comes to rest at the beginning of a card. The scroll view
 * does the snapping, and `useSnap` adds a ref and styles of its own for the list and its items.
 */
import type {ReactElement} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';

import {useSnap} from './useSnap';

interface Props<T> {
  items: readonly T[];
  keyOf: (item: T) => string;
  card: (item: T) => ReactElement;
  cardWidth: number;
  gap: number;
  margin?: number;
  firstIndex?: number;
}

export function SnapList<T>({items, keyOf, card, cardWidth, gap, margin = 16, firstIndex = 0}: Props<T>) {
  // Each cell holds its gap as right padding, so cells and snap points keep the same distance.
  // Cards of 200 with a gap of 10 give 210, and `firstIndex` 2 starts at 420.
  const step = cardWidth + gap;
  const {ref, list: listStyle, item: itemStyle} = useSnap({step, margin, firstIndex});
  return (
    <ScrollView
      ref={ref}
      horizontal
      showsHorizontalScrollIndicator={false}
      snapToInterval={step}
      decelerationRate="fast"
      contentOffset={{x: firstIndex * step, y: 0}}
      keyboardShouldPersistTaps="handled"
      style={[styles.list, listStyle]}
      contentContainerStyle={{paddingHorizontal: margin}}>
      {items.map(item => (
        <View key={keyOf(item)} style={[{width: step, paddingRight: gap}, itemStyle]}>
          {card(item)}
        </View>
      ))}
    </ScrollView>
  );
}

/**
 * Keeps the row from growing to fill its parent's height.
 */
const styles = StyleSheet.create({list: {flexGrow: 0}});
