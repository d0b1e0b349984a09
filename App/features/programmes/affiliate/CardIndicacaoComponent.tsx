/*
 * Draws the card that invites the student to refer friends, with a gift icon in a tinted circle
 * beside two lines of text. It takes no props and gets its colours from the theme.
 */
import {StyleSheet, View} from 'react-native';

import {SharedIconComponent} from '@/shared/buttons/SharedIconComponent';
import {SharedTextoH5Component} from '@/shared/texts/SharedTextoH5Component';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {useTemaService} from '@/theme/useTemaService';

/**
 * Hexadecimal alpha: 3F is 63 of 255, about 25%. It is appended to a colour, so that colour must
 * be written as # and six digits.
 */
const UM_QUARTO = '3F';

export function CardIndicacaoComponent() {
  const {isDarkMode, primary, secondary, surface} = useTemaService().colors;
  return (
    <View style={[styles.cartao, {backgroundColor: surface}]}>
      <View style={[styles.circulo, {backgroundColor: secondary + UM_QUARTO}]}>
        <SharedIconComponent
          type="MaterialCommunityIcons"
          name="gift"
          size={36}
          color={isDarkMode ? secondary : primary}
        />
      </View>
      <View style={styles.textos}>
        <SharedTextoH5Component accessibilityRole="header" style={styles.titulo}>
          Indique amigos
        </SharedTextoH5Component>
        <SharedTextoSpanComponent>e ganhe bonificações</SharedTextoSpanComponent>
      </View>
    </View>
  );
}

/**
 * The negative top margin pulls the card over whatever stands above it. Inside the screen's
 * padding of 10, a margin of -40 leaves it overlapping the header picture by 30.
 */
const styles = StyleSheet.create({
  cartao: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    marginTop: -40,
    padding: 16,
    borderRadius: 10,
    boxShadow: '0 4px 12px rgba(0, 0, 0, 0.15)',
  },
  circulo: {width: 68, height: 68, borderRadius: 34, alignItems: 'center', justifyContent: 'center'},
  textos: {flexShrink: 1},
  titulo: {fontWeight: 'bold'},
});
