/*
 * Makes a row with a mark, such as a checkbox or radio, pressable as one control. The mark is
 * hidden from touches and screen readers, so the row itself carries the role, label and checked
 * state. `SurroundingChoice` hands the children the same state and press handler, or no handler
 * while the row is disabled.
 */
import type {ReactNode} from 'react';
import {Platform, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {TouchableRipple} from 'react-native-paper';

import {SurroundingChoice} from './SurroundingChoice';

interface Props {
  accessibilityRole: 'checkbox' | 'radio';
  accessibilityLabel?: string;
  checked: boolean;
  disabled?: boolean;
  onPress?: () => void;
  mark: ReactNode;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

export function TouchableChoice({checked, mark, style, children, ...props}: Props) {
  return (
    <TouchableRipple
      {...props}
      borderless
      aria-checked={checked}
      // The browser lets the space bar press only real buttons.
      onKeyDown={event => {
        if (Platform.OS !== 'web' || event.nativeEvent.key !== ' ') return;
        // Without this the browser would scroll the page on a space, even for a disabled row.
        event.preventDefault();
        if (!props.disabled) props.onPress?.();
      }}
      style={styles.touchable}>
      <View style={[styles.row, style]}>
        <View pointerEvents="none" aria-hidden importantForAccessibility="no-hide-descendants">
          {mark}
        </View>
        <SurroundingChoice value={{checked, onPress: props.disabled ? undefined : props.onPress}}>
          {children}
        </SurroundingChoice>
      </View>
    </TouchableRipple>
  );
}

const styles = StyleSheet.create({
  touchable: {borderRadius: 8},
  row: {flexDirection: 'row', alignItems: 'center', minHeight: 48, minWidth: 48, paddingVertical: 4},
});
