import type {ReactNode} from 'react';
import {type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle} from 'react-native';

interface Props {
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/**
 * Gives a web page a height within a scrolling screen, where it would otherwise have none. In a sheet, the sheet
 * itself must not scroll: on a phone the student couldn't scroll the page then. There the page becomes no higher than
 * the sheet.
 */
export function PageSpace({children, style}: Props) {
  const {height} = useWindowDimensions();
  return <View style={[styles.space, {height: height * 0.9}, style]}>{children}</View>;
}

const styles = StyleSheet.create({space: {flexShrink: 1, marginTop: 20}});
