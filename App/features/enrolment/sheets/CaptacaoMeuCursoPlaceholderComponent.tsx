/*
 * Fills the course sheet during loading with one tall block and a row of three blocks, each 27%
 * wide, so 81% is covered and the other 19% forms the two gaps.
 */
import {StyleSheet, View} from 'react-native';

import {LoadingArea} from '@/shared/lists/LoadingArea';
import {LoadingBlock} from '@/shared/lists/LoadingBlock';

export const CaptacaoMeuCursoPlaceholderComponent = () => (
  <LoadingArea style={styles.area}>
    <LoadingBlock style={styles.cartao} />
    <View style={styles.linha}>
      {[0, 1, 2].map(bloco => (
        <LoadingBlock key={bloco} style={styles.destaque} />
      ))}
    </View>
  </LoadingArea>
);

const styles = StyleSheet.create({
  area: {padding: 10, gap: 20},
  cartao: {height: 500, borderRadius: 10},
  linha: {flexDirection: 'row', justifyContent: 'space-between'},
  destaque: {height: 100, width: '27%', borderRadius: 10},
});
