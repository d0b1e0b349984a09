/*
 * Fills the screen in place of a form whose record isn't there yet: a spinner while it loads, or
 * the error with its retry once loading has failed, and otherwise an empty frame.
 */
import {StyleSheet} from 'react-native';

import {SharedActivityIndicatorComponent} from '@/shared/lists/SharedActivityIndicatorComponent';
import type {LoadState} from '@/shared/screens/LoadState';
import {ScreenFrame} from '@/shared/screens/ScreenFrame';
import {FalhaDasCargas} from './FalhaDasCargas';

export const CargaDoFormulario = ({carga}: {carga: LoadState<unknown>}) => (
  <ScreenFrame style={styles.meio}>
    {carga.flFetching ? <SharedActivityIndicatorComponent /> : <FalhaDasCargas cargas={[carga]} />}
  </ScreenFrame>
);

const styles = StyleSheet.create({meio: {justifyContent: 'center'}});
