/*
 * Lists the options of a select as tappable rows with dividers, or a notice if `data` is empty. It
 * knows nothing of the selected value: a tap gives `onSelect` the row's index in `data`, and the
 * caller looks up the item.
 */
import {FlatList, StyleSheet, View} from 'react-native';
import {Divider, TouchableRipple} from 'react-native-paper';

import {Metrics} from '@/theme/Metrics';
import {useTemaService} from '@/theme/useTemaService';
import {SemConteudoComponent} from '../lists/SemConteudoComponent';
import {SharedTextoSpanComponent} from '../texts/SharedTextoSpanComponent';
import type {SelectExtractors} from './selectedText';

export interface SelectOptionsProps<Item, Value> extends SelectExtractors<Item, Value> {
  data: Item[];
  onSelect: (position: number) => void;
}

/**
 * Keys combine position and value, so two options with the value 7 at 0 and 3 become "0-7" and
 * "3-7" and don't collide. A row whose label is falsy shows its value instead, or stays blank if
 * that is null or undefined.
 */
export function SelectOptions<Item, Value>({
  data,
  valueExtractor,
  labelExtractor,
  onSelect,
}: SelectOptionsProps<Item, Value>) {
  const {colors} = useTemaService();
  return (
    <FlatList
      data={data}
      style={styles.list}
      keyExtractor={(item, position) => `${position}-${valueExtractor(item, position)}`}
      ItemSeparatorComponent={Separator}
      ListEmptyComponent={<SemConteudoComponent texto="Não há itens para essa opção no momomento" />}
      renderItem={({item, index}) => (
        <TouchableRipple
          accessibilityRole="menuitem"
          onPress={() => onSelect(index)}
          style={[styles.option, {backgroundColor: colors.surface}]}>
          <SharedTextoSpanComponent>
            {String(labelExtractor(item, index) || (valueExtractor(item, index) ?? ''))}
          </SharedTextoSpanComponent>
        </TouchableRipple>
      )}
    />
  );
}

const Separator = () => (
  <View style={styles.separator}>
    <Divider />
  </View>
);

const styles = StyleSheet.create({
  list: {height: 300},
  option: {width: '100%', padding: 16},
  separator: {paddingLeft: Metrics.doubleBaseMargin},
});
