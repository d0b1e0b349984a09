import type {ReactNode} from 'react';
import {type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle} from 'react-native';

interface Props {
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/**
 * Gives a web page its height. Without this view, the page would have no height in a scrolling screen.
 *
 * If the page stands in a sheet, pass `canScroll={false}` to the sheet. Otherwise the student could scroll only the
 * sheet on a phone, and not the page. The page then becomes no higher than the sheet.
 */
export function PageSpace({children, style}: Props) {
  const {height} = useWindowDimensions();
  return <View style={[styles.space, {height: height * 0.9}, style]}>{children}</View>;
}

const styles = StyleSheet.create({space: {flexShrink: 1, marginTop: 20}});
