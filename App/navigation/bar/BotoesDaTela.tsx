import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {useFlTelaSegurada} from '../../core/navigation/telaSegurada';
import {TouchPane} from '../../core/touch/TouchPane';

/** The buttons that a screen adds at the right end of the app bar. */
export function BotoesDaTela({children}: {children: ReactNode}) {
  const flSegurada = useFlTelaSegurada();
  return (
    <View style={styles.botoes}>
      {children}
      {flSegurada && <TouchPane />}
    </View>
  );
}

const styles = StyleSheet.create({botoes: {flexDirection: 'row', alignItems: 'center'}});
