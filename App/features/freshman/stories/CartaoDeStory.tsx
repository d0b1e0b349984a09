/*
 * Draws one story card: a picture on top, then title, text and, if the item has a link, a button
 * that hands this link to the caller. The card opens nothing itself and sets no width of its own,
 * so it fills what its container gives it.
 */
import {Image, View} from 'react-native';
import {Text} from 'react-native-paper';

import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {Fonts} from '@/theme/Fonts';
import {ScaledSheet} from '@/theme/ScaledSheet';
import {EspacoCalouroCores} from '../space/EspacoCalouroCores';
import {STORIES_CARD_ALTURA} from '../space/medidas';
import type {AtalhoEspacoCalouro} from './atalhos';

interface Props {
  item: AtalhoEspacoCalouro;
  onLinkPress: (link: string) => void;
}

const {azulBotao, branco, codGray, fundoImagemStories} = EspacoCalouroCores;

/**
 * An item without a link gets no button, and its text simply ends the card.
 */
export const CartaoDeStory = ({item: {titulo, descricao, imagem, link}, onLinkPress}: Props) => (
  <View style={styles.cartao}>
    <Image source={imagem} resizeMode="cover" style={styles.imagem} />
    <View style={styles.textos}>
      <Text accessibilityRole="header" maxFontSizeMultiplier={1.3} style={styles.titulo}>
        {titulo}
      </Text>
      <Text style={styles.descricao}>{descricao}</Text>
      {link && (
        <SharedButtonComponent
          icon="arrow-right"
          buttonColor={azulBotao}
          textColor={branco}
          onPress={() => onLinkPress(link)}
          style={styles.saibaMais}
          contentStyle={styles.iconeNoFim}>
          Saiba Mais
        </SharedButtonComponent>
      )}
    </View>
  </View>
);

/**
 * The height is a minimum, so longer or enlarged text makes the card grow instead of being cut
 * off. At a width of 278 the picture takes 210 of the 509. Reversing the row puts the button's
 * icon after its label.
 */
const styles = ScaledSheet.create({
  cartao: {minHeight: STORIES_CARD_ALTURA, borderRadius: 24, backgroundColor: branco, overflow: 'hidden'},
  imagem: {width: '100%', aspectRatio: 278 / 210, backgroundColor: fundoImagemStories},
  textos: {padding: 24},
  titulo: {
    color: codGray,
    fontFamily: Fonts.type.montserratBold,
    fontSize: '20@ms',
    lineHeight: '26@ms',
  },
  descricao: {
    marginTop: 16,
    color: codGray,
    fontFamily: Fonts.type.roboto,
    fontSize: '14@ms',
    lineHeight: '21@ms',
  },
  saibaMais: {alignSelf: 'flex-start', marginTop: 24, borderRadius: 8},
  iconeNoFim: {flexDirection: 'row-reverse'},
});
