import {StyleSheet} from 'react-native';

import {AreaCarregando} from '../../../shared/lists/AreaCarregando';
import {BlocoCarregando} from '../../../shared/lists/BlocoCarregando';
import {repetir} from '../../../shared/lists/repetir';

/** Placeholders for four charges while the list loads. */
export const FinanceiroPagamentoPlaceHolderComponent = () => (
  <AreaCarregando>
    {repetir(4, cartao => (
      <BlocoCarregando key={cartao} style={styles.cartao} />
    ))}
  </AreaCarregando>
);

const styles = StyleSheet.create({cartao: {height: 80, borderRadius: 5, marginBottom: 10}});
