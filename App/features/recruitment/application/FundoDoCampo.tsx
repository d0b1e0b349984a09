import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {type MD3Theme, ThemeProvider, useTheme} from 'react-native-paper';

import {useTemaService} from '@/theme/useTemaService';

/**
 * A box behind a form field, so that the field's label can be read on a coloured page, in light and dark mode. The
 * field's own outline is transparent until the field has the focus, because two nested boxes would be visible
 * otherwise.
 */
export function FundoDoCampo({children}: {children: ReactNode}) {
  const {colors} = useTemaService();
  const theme = useTheme<MD3Theme>({colors: {outline: 'transparent'}});
  return (
    <ThemeProvider theme={theme}>
      <View style={[styles.fundo, {backgroundColor: colors.background}]}>{children}</View>
    </ThemeProvider>
  );
}

const styles = StyleSheet.create({fundo: {borderRadius: 8, padding: 4, paddingTop: 2}});
