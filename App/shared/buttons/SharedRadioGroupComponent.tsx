/*
 * Lists options as radio buttons and keeps the chosen key in its own state. A press stores the
 * option's key and then tells `onValueChange`, also when that option was already chosen. The
 * caller draws each option's content through `renderItem`.
 */
import {type ReactNode, useState} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {useTemaService} from '@/theme/useTemaService';
import {SharedRadioComponent} from './SharedRadioComponent';

interface Props<Option, Key> {
  opcoes: Option[];
  renderItem: (option: Option) => ReactNode;
  /**
   * Keys are compared with `===`, so an object used as key must be the same object on each render.
   * Without this function the option itself is the key.
   */
  onExtrairKey?: (option: Option) => Key;
  /**
   * Only starts the state; a later change of this prop doesn't move the choice.
   */
  defaultValue?: Key;
  onValueChange?: (key: Key) => void;
  /** For each option's row. */
  containerItemStyle?: StyleProp<ViewStyle>;
  /** For the content beside each radio button. */
  containerStyle?: StyleProp<ViewStyle>;
  flRenderizarSeparador?: boolean;
}

export function SharedRadioGroupComponent<Option, Key = Option>({
  opcoes,
  renderItem,
  onExtrairKey = option => option as unknown as Key,
  defaultValue,
  onValueChange,
  containerItemStyle,
  containerStyle,
  flRenderizarSeparador,
}: Props<Option, Key>) {
  const {colors} = useTemaService();
  const [chosen, setChosen] = useState(defaultValue);
  const separator = {borderBottomWidth: 1, borderBottomColor: colors.outlineVariant};

  return (
    <View accessibilityRole="radiogroup">
      {opcoes.map((option, position) => {
        const key = onExtrairKey(option);
        // The separator stands between rows: of three options, positions 0 and 1 get one and
        // position 2 doesn't.
        const last = position === opcoes.length - 1;
        return (
          <SharedRadioComponent
            key={position}
            status={key === chosen}
            onPress={() => {
              // React would call a bare function as an updater. The wrapper stores the key as it
              // is, whatever type `Key` has.
              setChosen(() => key);
              onValueChange?.(key);
            }}
            containerItemStyle={[containerItemStyle, flRenderizarSeparador && !last && separator]}>
            <View style={[styles.content, containerStyle]}>{renderItem(option)}</View>
          </SharedRadioComponent>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({content: {flex: 1}});
