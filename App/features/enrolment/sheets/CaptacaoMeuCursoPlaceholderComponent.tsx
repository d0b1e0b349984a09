import {StyleSheet, View} from 'react-native';

import {AreaCarregando} from '../../../shared/lists/AreaCarregando';
import {BlocoCarregando} from '../../../shared/lists/BlocoCarregando';

/** Shown while the data about the course is loading. */
export const CaptacaoMeuCursoPlaceholderComponent = () => (
  <AreaCarregando style={styles.area}>
    <BlocoCarregando style={styles.cartao} />
    <View style={styles.linha}>
      {[0, 1, 2].map(bloco => (
        <BlocoCarregando key={bloco} style={styles.destaque} />
      ))}
    </View>
  </AreaCarregando>
);

const styles = StyleSheet.create({
  area: {padding: 10, gap: 20},
  cartao: {height: 500, borderRadius: 10},
  linha: {flexDirection: 'row', justifyContent: 'space-between'},
  destaque: {height: 100, width: '27%', borderRadius: 10},
});
