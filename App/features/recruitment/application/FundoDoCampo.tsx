import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {type MD3Theme, ThemeProvider, useTheme} from 'react-native-paper';

import {useTemaService} from '@/theme/useTemaService';

/** Makes the field's label readable on a coloured page. */
export function FundoDoCampo({children}: {children: ReactNode}) {
  const {colors} = useTemaService();
  // The field's own outline would look like a second box.
  const theme = useTheme<MD3Theme>({colors: {outline: 'transparent'}});
  return (
    <ThemeProvider theme={theme}>
      <View style={[styles.fundo, {backgroundColor: colors.background}]}>{children}</View>
    </ThemeProvider>
  );
}

const styles = StyleSheet.create({fundo: {borderRadius: 8, padding: 4, paddingTop: 2}});
