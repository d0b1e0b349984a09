/*
 * Sets a group of fields apart with a line above and a title that screen readers announce as a
 * header.
 */
import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {SharedTextoBody1Component} from '@/shared/texts/SharedTextoBody1Component';
import {useTemaService} from '@/theme/useTemaService';

export function Secao({titulo, children}: {titulo: string; children: ReactNode}) {
  // The line's colour depends on the theme, so it can't be in the static styles below.
  const {colors} = useTemaService();
  return (
    <View style={[styles.secao, {borderColor: colors.outline}]}>
      <SharedTextoBody1Component accessibilityRole="header" style={styles.titulo}>
        {titulo}
      </SharedTextoBody1Component>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  secao: {borderTopWidth: 1, paddingTop: 10, marginTop: 6},
  titulo: {marginBottom: 6},
});
