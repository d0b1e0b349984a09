import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {type MD3Theme, ThemeProvider, useTheme} from 'react-native-paper';

import {useTemaService} from '../../../theme/useTemaService';

/**
 * The box of one field, on which its label can be read in both appearances. The field draws its own outline only while
 * somebody types in it: at rest a second box would stand within this one.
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
