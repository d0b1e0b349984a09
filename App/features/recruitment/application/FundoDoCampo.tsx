import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {useTemaService} from '../../../theme/useTemaService';

/** Gives a field the ground of the appearance, on which its label can be read too. */
export function FundoDoCampo({children}: {children: ReactNode}) {
  const {colors} = useTemaService();
  return <View style={[styles.fundo, {backgroundColor: colors.background}]}>{children}</View>;
}

const styles = StyleSheet.create({fundo: {borderRadius: 8, padding: 4, paddingTop: 2}});
