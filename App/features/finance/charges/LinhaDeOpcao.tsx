/*
 * Renders one payment option as a bordered row with icon and label. While busy, it ignores presses
 * and shows a spinner at its end.
 */
import type {ReactNode} from 'react';
import {StyleSheet, TouchableOpacity} from 'react-native';

import {busyState} from '@/shared/buttons/busyState';
import {SharedActivityIndicatorComponent} from '@/shared/lists/SharedActivityIndicatorComponent';
import {SharedTextoBody1Component} from '@/shared/texts/SharedTextoBody1Component';
import {Colors} from '@/theme/Colors';

interface Props {
  rotulo: string;
  icone: ReactNode;
  onPress?: () => void;
  flOcupado?: boolean;
}

/**
 * busyState comes before `disabled`, so the explicit value wins should both set it.
 */
export const LinhaDeOpcao = ({rotulo, icone, onPress, flOcupado = false}: Props) => (
  <TouchableOpacity
    accessibilityRole="button"
    {...busyState(flOcupado)}
    disabled={flOcupado}
    style={styles.opcao}
    onPress={onPress}>
    {icone}
    <SharedTextoBody1Component style={styles.rotulo}>{rotulo}</SharedTextoBody1Component>
    {flOcupado && <SharedActivityIndicatorComponent />}
  </TouchableOpacity>
);

/**
 * minHeight instead of a fixed height lets the row grow when large text wraps. flexShrink makes a
 * long label wrap instead of pushing the spinner out of the row.
 */
const styles = StyleSheet.create({
  opcao: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 48,
    padding: 10,
    borderWidth: 1,
    borderRadius: 5,
    borderColor: Colors.silverChalice2,
  },
  rotulo: {flexShrink: 1},
});
