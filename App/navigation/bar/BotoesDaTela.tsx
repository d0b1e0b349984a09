import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {useFlTelaSegurada} from '../../core/navigation/telaSegurada';
import {TouchPane} from '../../core/touch/TouchPane';

/** What a screen puts at the app bar's right end. */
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
