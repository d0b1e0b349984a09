import type {ReactNode} from 'react';
import {type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle} from 'react-native';

interface Props {
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/**
 * Room for a web page inside a scrolling screen, which gives it no height of its own. A sheet that doesn't scroll keeps
 * it within its own height: on a phone whatever scrolls around a page would keep that from scrolling.
 */
export function PageSpace({children, style}: Props) {
  const {height} = useWindowDimensions();
  return <View style={[styles.space, {height: height * 0.9}, style]}>{children}</View>;
}

const styles = StyleSheet.create({space: {flexShrink: 1, marginTop: 20}});
