/*
 * Renders a button that fades or is highlighted while pressed. A press reaches `onPress` through a
 * timer of zero delay, kept in a ref across renders, so the handler runs after the current event
 * has been dealt with.
 */
import {type ReactNode, useRef} from 'react';
import {
  type GestureResponderEvent,
  type StyleProp,
  TouchableHighlight,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';

interface Props {
  type?: string;
  onPress?: (event: GestureResponderEvent) => void;
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
  disabled?: boolean;
  underlayColor?: string;
  activeOpacity?: number;
  testID?: string;
}

/** In spite of its name, two taps call `onPress` twice. */
export function TouchableDebounce({type = 'Opacity', onPress, children, style, ...props}: Props) {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const touchable = {
    accessibilityRole: 'button' as const,
    ...props,
    style: [{minHeight: 48, justifyContent: 'center' as const}, style],
    onPress: (event: GestureResponderEvent) => {
      // Replaces a press whose timer hasn't run yet.
      clearTimeout(timer.current);
      timer.current = setTimeout(() => onPress?.(event), 0);
    },
  };
  // Any other `type` ends in the highlight, which takes exactly one child, hence the `View`.
  if (type === 'Opacity') return <TouchableOpacity {...touchable}>{children}</TouchableOpacity>;
  return (
    <TouchableHighlight {...touchable}>
      <View>{children}</View>
    </TouchableHighlight>
  );
}
