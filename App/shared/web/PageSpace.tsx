import type {ReactNode} from 'react';
import {type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle} from 'react-native';

interface Props {
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** Without a height of its own, a web page would have none in a scrolling screen. */
export function PageSpace({children, style}: Props) {
  const {height} = useWindowDimensions();
  return <View style={[styles.space, {height: height * 0.9}, style]}>{children}</View>;
}

const styles = StyleSheet.create({space: {flexShrink: 1, marginTop: 20}});
