/*
 * Lays out the content of the lab sheets alike: a title announced as a header, then the children,
 * evenly spaced.
 */
import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {SharedTextoH5Component} from '@/shared/texts/SharedTextoH5Component';

interface Props {
  titulo: string;
  children: ReactNode;
}

export const FolhaDeLaboratorio = ({titulo, children}: Props) => (
  <View style={styles.folha}>
    <SharedTextoH5Component accessibilityRole="header">{titulo}</SharedTextoH5Component>
    {children}
  </View>
);

const styles = StyleSheet.create({folha: {padding: 20, gap: 16}});
