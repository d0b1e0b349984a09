import {StyleSheet, View} from 'react-native';

import {SharedActivityIndicatorComponent} from '../../../shared/lists/SharedActivityIndicatorComponent';

/** Keeps its room while it doesn't turn, so that the row's texts stay where they are. */
export const IndicadorDaLinha = ({flBuscando}: {flBuscando: boolean}) => (
  <View style={styles.lugar}>{flBuscando && <SharedActivityIndicatorComponent />}</View>
);

const styles = StyleSheet.create({lugar: {width: 24, height: 24, justifyContent: 'center'}});
