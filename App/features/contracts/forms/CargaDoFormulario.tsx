import {StyleSheet} from 'react-native';

import {SharedActivityIndicatorComponent} from '../../../shared/lists/SharedActivityIndicatorComponent';
import type {Carga} from '../../../shared/screens/Carga';
import {Tela} from '../../../shared/screens/Tela';
import {FalhaDasCargas} from './FalhaDasCargas';

/** Shown in place of a form while its record is loading, or after loading has failed. */
export const CargaDoFormulario = ({carga}: {carga: Carga<unknown>}) => (
  <Tela style={styles.meio}>
    {carga.flFetching ? <SharedActivityIndicatorComponent /> : <FalhaDasCargas cargas={[carga]} />}
  </Tela>
);

const styles = StyleSheet.create({meio: {justifyContent: 'center'}});
