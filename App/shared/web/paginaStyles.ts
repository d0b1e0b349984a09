import {StyleSheet} from 'react-native';

import {Metrics} from '../../theme/Metrics';

/** A web page inside a scrolling screen or a sheet, which give it no height of their own. */
export const paginaStyles = StyleSheet.create({
  container: {minHeight: Metrics.height * 0.9},
  pagina: {flex: 1, marginTop: 20},
});
