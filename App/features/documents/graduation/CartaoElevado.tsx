/*
 * Draws the raised surface that the cards of the graduation screen share, coloured by the current
 * theme. The title is optional and, if given, has the role of a header for screen readers.
 */
import type {ReactNode} from 'react';
import {StyleSheet} from 'react-native';
import {Surface} from 'react-native-paper';

import {SharedTextoH6Component} from '@/shared/texts/SharedTextoH6Component';
import {useTemaService} from '@/theme/useTemaService';

export function CartaoElevado({titulo, children}: {titulo?: string; children: ReactNode}) {
  const {colors} = useTemaService();
  return (
    <Surface elevation={2} style={[styles.cartao, {backgroundColor: colors.surface}]}>
      {titulo && <SharedTextoH6Component accessibilityRole="header">{titulo}</SharedTextoH6Component>}
      {children}
    </Surface>
  );
}

const styles = StyleSheet.create({cartao: {padding: 16, borderRadius: 5, gap: 12}});
