/*
 * Draws one card with a picture above a title and a description. The whole card is a single
 * button, and its label joins both texts for screen readers.
 */
import {Image, type ImageURISource, TouchableOpacity, View} from 'react-native';
import {Text} from 'react-native-paper';

import {Fonts} from '@/theme/Fonts';
import {ScaledSheet} from '@/theme/ScaledSheet';
import {EspacoCalouroCores} from '../space/EspacoCalouroCores';
import {DIFERENCIAIS_CARD_ALTURA} from '../space/medidas';

interface Props {
  titulo: string;
  descricao: string;
  /**
   * Without a picture, the area keeps its shape and shows its background colour.
   */
  imagem?: ImageURISource;
  onPress: () => void;
}

const {azulCards, azulHeader, branco} = EspacoCalouroCores;

export const EspacoCalouroDiferenciaisCardComponent = ({titulo, descricao, imagem, onPress}: Props) => (
  <TouchableOpacity
    accessibilityRole="button"
    accessibilityLabel={`${titulo}, ${descricao}`}
    activeOpacity={0.8}
    onPress={onPress}
    style={styles.cartao}>
    <Image source={imagem} resizeMode="cover" style={styles.imagem} />
    <View style={styles.textos}>
      <Text maxFontSizeMultiplier={1.3} android_hyphenationFrequency="full" style={styles.titulo}>
        {titulo}
      </Text>
      <Text style={styles.descricao}>{descricao}</Text>
    </View>
  </TouchableOpacity>
);

/**
 * The picture's height follows from the card's width: 281 wide gives 152 high. `overflow` cuts the
 * picture off at the rounded corners, and `minHeight` instead of a fixed height lets the card grow
 * with larger text.
 */
const styles = ScaledSheet.create({
  cartao: {
    flexGrow: 1,
    minHeight: DIFERENCIAIS_CARD_ALTURA,
    borderRadius: 16,
    backgroundColor: azulCards,
    overflow: 'hidden',
  },
  imagem: {width: '100%', aspectRatio: 281 / 152, backgroundColor: azulHeader},
  textos: {gap: 8, padding: 16},
  titulo: {
    color: branco,
    fontFamily: Fonts.type.montserratSemiBold,
    fontSize: '20@ms',
    lineHeight: '25@ms',
  },
  descricao: {color: branco, fontFamily: Fonts.type.roboto, fontSize: '14@ms', lineHeight: '21@ms'},
});
