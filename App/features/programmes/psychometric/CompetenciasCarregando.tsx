import {StyleSheet, View} from 'react-native';

import {SharedCirculoPlaceHolderComponent} from '@/shared/lists/SharedCirculoPlaceHolderComponent';
import {SharedContainerPlaceHolderComponent} from '@/shared/lists/SharedContainerPlaceHolderComponent';
import {SharedTextoLinhaUnicaPlaceHolderComponent} from '@/shared/lists/SharedTextoLinhaUnicaPlaceHolderComponent';

export const CompetenciasCarregando = () => (
  <View style={styles.blocos}>
    <SharedTextoLinhaUnicaPlaceHolderComponent qtItens={3} width="100%" />
    <SharedTextoLinhaUnicaPlaceHolderComponent width="100%" />
    <View style={styles.centro}>
      <SharedCirculoPlaceHolderComponent qtCirculos={4} size={60} />
    </View>
    <View style={styles.cartoes}>
      <SharedContainerPlaceHolderComponent height={144} borderRadius={8} />
      <SharedContainerPlaceHolderComponent height={144} borderRadius={8} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  blocos: {gap: 24},
  centro: {alignItems: 'center'},
  cartoes: {gap: 10},
});
