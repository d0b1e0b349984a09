import type {ReactNode} from 'react';
import {Pressable, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {RadioButton} from 'react-native-paper';

import {Colors} from '../../theme/Colors';

interface Props {
  /** Truthy: checked. */
  status?: unknown;
  value?: string;
  onPress?: () => void;
  containerItemStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A radio button and its content; the whole row is pressed. */
export function SharedRadioComponent({status, value = '', onPress, containerItemStyle, children}: Props) {
  return (
    <Pressable
      accessibilityRole="radio"
      accessibilityState={{checked: !!status}}
      onPress={onPress}
      style={[styles.row, containerItemStyle]}>
      <View pointerEvents="none" aria-hidden importantForAccessibility="no-hide-descendants">
        <RadioButton.Android value={value} status={status ? 'checked' : 'unchecked'} color={Colors.cello} />
      </View>
      {children}
    </Pressable>
  );
}

const styles = StyleSheet.create({row: {flexDirection: 'row', alignItems: 'center', minHeight: 48}});
