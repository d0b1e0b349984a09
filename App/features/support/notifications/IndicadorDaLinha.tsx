import {StyleSheet, View} from 'react-native';

import {SharedActivityIndicatorComponent} from '@/shared/lists/SharedActivityIndicatorComponent';

/** Takes up its space even when hidden, so that the row's texts don't move. */
export const IndicadorDaLinha = ({flBuscando}: {flBuscando: boolean}) => (
  <View style={styles.lugar}>{flBuscando && <SharedActivityIndicatorComponent />}</View>
);

const styles = StyleSheet.create({lugar: {width: 24, height: 24, justifyContent: 'center'}});
