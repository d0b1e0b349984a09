import {type ReactNode, useState} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {useTemaService} from '@/theme/useTemaService';
import {SharedRadioComponent} from './SharedRadioComponent';

interface Props<Option, Key> {
  opcoes: Option[];
  renderItem: (option: Option) => ReactNode;
  /** Returns the key of an option. If this is missing, the option itself is the key, compared by identity. */
  onExtrairKey?: (option: Option) => Key;
  defaultValue?: Key;
  onValueChange?: (key: Key) => void;
  /** The style of each option's row. */
  containerItemStyle?: StyleProp<ViewStyle>;
  /** The style of the content beside each radio button. */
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
        const last = position === opcoes.length - 1;
        return (
          <SharedRadioComponent
            key={position}
            status={key === chosen}
            onPress={() => {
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
