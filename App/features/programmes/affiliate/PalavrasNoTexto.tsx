/*
 * Inline pieces for running text: a bold word and a bold, coloured link.
 */
import type {ReactNode} from 'react';
import {StyleSheet} from 'react-native';

import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {smallTextColor} from '@/theme/smallTextColor';
import {useTemaService} from '@/theme/useTemaService';

export const Negrito = ({children}: {children: string}) => (
  <SharedTextoSpanComponent style={styles.negrito}>{children}</SharedTextoSpanComponent>
);

export function Link({children, onPress}: {children: ReactNode; onPress: () => void}) {
  const {colors} = useTemaService();
  return (
    <SharedTextoSpanComponent
      accessibilityRole="link"
      style={[styles.negrito, {color: smallTextColor(colors.secondary, colors)}]}
      onPress={event => {
        // A link may sit inside a text that has its own press handler, as in the consent sentence
        // of the sign-up sheet. Without this, opening the terms could also toggle the checkbox.
        event.stopPropagation();
        onPress();
      }}>
      {children}
    </SharedTextoSpanComponent>
  );
}

const styles = StyleSheet.create({negrito: {fontWeight: 'bold'}});
