import type {ReactNode} from 'react';
import {type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle} from 'react-native';

interface Props {
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/**
 * Gives a web page its height. Without this view, the page would have no height in a scrolling screen.
 *
 * If the page stands in a sheet, pass `canScroll={false}` to the sheet. On a phone the student could otherwise scroll
 * only the sheet, and not the page.
 */
export function PageSpace({children, style}: Props) {
  const {height} = useWindowDimensions();
  return <View style={[styles.space, {height: height * 0.9}, style]}>{children}</View>;
}

const styles = StyleSheet.create({space: {flexShrink: 1, marginTop: 20}});
