import {StyleSheet} from 'react-native';

import {AreaCarregando} from '../../../../shared/lists/AreaCarregando';
import {BlocoCarregando} from '../../../../shared/lists/BlocoCarregando';
import {repetir} from '../../../../shared/lists/repetir';

/** Placeholder for two rows of days, shown while the days load. */
export const HorariosPlaceHolderComponent = () => (
  <AreaCarregando style={styles.grade}>
    {repetir(6, dia => (
      <BlocoCarregando key={dia} style={styles.dia} />
    ))}
  </AreaCarregando>
);

const styles = StyleSheet.create({
  grade: {flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 20},
  dia: {width: '30%', height: 100, borderRadius: 10},
});
