import {StyleSheet, View} from 'react-native';

import {AreaCarregando} from '../../../shared/lists/AreaCarregando';
import {BlocoCarregando} from '../../../shared/lists/BlocoCarregando';
import {repetir} from '../../../shared/lists/repetir';

/** The filters and four charges that load. */
export const FinanceiroPagamentoPlaceHolderComponent = () => (
  <AreaCarregando>
    <View style={styles.filtros}>
      {[100, 100, 80].map((width, chip) => (
        <BlocoCarregando key={chip} style={[styles.chip, {width}]} />
      ))}
    </View>
    {repetir(4, cartao => (
      <BlocoCarregando key={cartao} style={styles.cartao} />
    ))}
  </AreaCarregando>
);

const styles = StyleSheet.create({
  filtros: {flexDirection: 'row', gap: 10, marginBottom: 10},
  chip: {height: 28, borderRadius: 14},
  cartao: {height: 80, borderRadius: 5, marginBottom: 10},
});
