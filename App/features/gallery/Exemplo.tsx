/*
 * Puts a faint title above its children, with a gap of 8 between them all.
 */
import type {ReactNode} from 'react';
import {View} from 'react-native';
import {Text} from 'react-native-paper';

export function Exemplo({titulo, children}: {titulo: string; children: ReactNode}) {
  return (
    <View style={{gap: 8}}>
      <Text variant="labelMedium" style={{opacity: 0.7}}>
        {titulo}
      </Text>
      {children}
    </View>
  );
}
