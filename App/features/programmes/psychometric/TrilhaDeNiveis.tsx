import {StyleSheet, View} from 'react-native';

import {SharedIconComponent} from '@/shared/buttons/SharedIconComponent';
import {SharedTextoCaptionComponent} from '@/shared/texts/SharedTextoCaptionComponent';
import {Colors} from '@/theme/Colors';
import {readableColor} from '@/theme/readableColor';
import {useTemaService} from '@/theme/useTemaService';

const NIVEIS = ['Desbravador', 'Explorador', 'Investigador', 'Aventureiro', 'Conhecedor', 'Expert'];

export function TrilhaDeNiveis() {
  const {colors} = useTemaService();
  const preto = readableColor(Colors.black, colors);
  const linha = <View style={[styles.linha, {backgroundColor: preto}]} />;
  return (
    <View style={styles.trilha}>
      {NIVEIS.map(nivel => (
        <View key={nivel} style={styles.nivel}>
          {linha}
          {nivel === 'Aventureiro' && linha}
          <View style={[styles.ponto, {backgroundColor: readableColor(Colors.cello, colors)}]} />
          <SharedTextoCaptionComponent>{nivel}</SharedTextoCaptionComponent>
          {nivel === 'Expert' && (
            <SharedIconComponent
              type="MaterialCommunityIcons"
              name="flag-checkered"
              color={preto}
              style={{opacity: 0.6}}
            />
          )}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  trilha: {flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center'},
  nivel: {flexDirection: 'row', alignItems: 'center', gap: 4, paddingRight: 4},
  linha: {width: 20, height: 1},
  ponto: {width: 8, height: 8, borderRadius: 4},
});
