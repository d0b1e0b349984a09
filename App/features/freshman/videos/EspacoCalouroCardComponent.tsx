/*
 * Draws a video as a pressable card of fixed size: a cover image, a gradient that darkens the
 * lower part, the title on top of it and a chip once the video is seen. Later children are painted
 * over earlier ones, so the image has to come first and the title after the gradient.
 */
import {Image, type ImageURISource, TouchableOpacity, View} from 'react-native';
import {Text} from 'react-native-paper';

import {Fonts} from '@/theme/Fonts';
import {ScaledSheet} from '@/theme/ScaledSheet';
import {EspacoCalouroCores} from '../space/EspacoCalouroCores';
import {CARD_ALTURA, CARD_LARGURA} from '../space/medidas';
import {EspacoCalouroChipComponent} from './EspacoCalouroChipComponent';

interface Props {
  titulo: string;
  imagem?: ImageURISource;
  /**
   * Also changes the spoken label, because the label on the touchable stands for the whole card
   * and the chip's own text would not be read.
   */
  flVisto: boolean;
  onPress: () => void;
}

export const EspacoCalouroCardComponent = ({titulo, imagem, flVisto, onPress}: Props) => (
  <TouchableOpacity
    accessibilityRole="button"
    accessibilityLabel={flVisto ? `${titulo}, visto` : titulo}
    activeOpacity={0.8}
    onPress={onPress}
    style={styles.cartao}>
    {imagem && <Image source={imagem} resizeMode="cover" style={styles.capa} />}
    <View style={styles.sombra} />
    {flVisto && (
      <View style={styles.visto}>
        <EspacoCalouroChipComponent />
      </View>
    )}
    <View style={styles.rodape}>
      <Text numberOfLines={2} maxFontSizeMultiplier={1.3} style={styles.titulo}>
        {titulo}
      </Text>
    </View>
  </TouchableOpacity>
);

const {background, branco, transparente, degradeEscuro} = EspacoCalouroCores;

/**
 * Only the title's container takes part in the layout, and `flex-end` puts it at the bottom; the
 * other layers are absolute. The cover reaches 1 beyond each edge and `overflow` cuts it to the
 * rounded corners.
 */
const styles = ScaledSheet.create({
  cartao: {
    justifyContent: 'flex-end',
    width: CARD_LARGURA,
    height: CARD_ALTURA,
    borderRadius: 16,
    backgroundColor: background,
    overflow: 'hidden',
  },
  capa: {position: 'absolute', top: -1, right: -1, bottom: -1, left: -1},
  sombra: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    height: '60%',
    backgroundImage: `linear-gradient(${transparente}, ${degradeEscuro})`,
  },
  visto: {position: 'absolute', top: 24, left: 24},
  rodape: {padding: 24},
  titulo: {
    color: branco,
    fontFamily: Fonts.type.montserratSemiBold,
    // Grows less on a tablet than other texts, because the card stops growing at a screen width of 480.
    fontSize: '20@ms0.1',
    lineHeight: '25@ms0.1',
  },
});
