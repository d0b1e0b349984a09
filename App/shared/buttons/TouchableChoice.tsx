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
  /** The box, button or chip that shows whether the option is selected. It doesn't react to touches itself. */
  mark: ReactNode;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/**
 * A checkbox or radio option together with its content. All of it is one touch area, and keyboard and screen reader
 * stop at it only once.
 */
export function TouchableChoice({checked, mark, style, children, ...props}: Props) {
  return (
    <TouchableRipple
      {...props}
      borderless
      aria-checked={checked}
      // Lets the space bar select the option in the browser, which does that by itself only for real buttons.
      onKeyDown={event => {
        if (Platform.OS !== 'web' || event.nativeEvent.key !== ' ') return;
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
