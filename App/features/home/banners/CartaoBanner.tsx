/*
 * Lays out the wide card shared by the home banners: a coloured strip, a picture and two texts in
 * a row, all of it one button. The callers supply texts, colours, picture and press handler, while
 * this module fixes the height, fonts and corners.
 */
import type {ReactNode} from 'react';
import {View} from 'react-native';

import {TouchableDebounce} from '@/shared/buttons/TouchableDebounce';
import {SharedTextoCaptionComponent} from '@/shared/texts/SharedTextoCaptionComponent';
import {SharedTextoH5Component} from '@/shared/texts/SharedTextoH5Component';
import {Colors} from '@/theme/Colors';
import {Fonts} from '@/theme/Fonts';
import {scale, verticalScale} from '@/theme/moderateScale';
import {ScaledSheet} from '@/theme/ScaledSheet';

/**
 * Exported so that a caller can make its picture exactly as high as the card.
 */
export const ALTURA_CARTAO = verticalScale(73);

interface Texto {
  texto: string;
  cor: string;
  /**
   * The most lines the text may take; when it is left out, no limit is passed on.
   */
  linhas?: number;
}

interface Props {
  titulo: Texto;
  subtitulo: Texto;
  /**
   * Lies under the gradient, and is the whole ground when `gradiente` is left out.
   */
  fundo: string;
  /** A CSS gradient. */
  gradiente?: string;
  /**
   * Must bring its own size and margins, since the row only places it between the strip and the
   * texts.
   */
  imagem: ReactNode;
  onPress: () => void;
}

/**
 * The label joins both texts, so a screen reader announces the card as one button, title first.
 * The texts take the width that the strip and the picture leave over.
 */
export const CartaoBanner = ({titulo, subtitulo, fundo, gradiente, imagem, onPress}: Props) => (
  <TouchableDebounce
    accessibilityLabel={`${titulo.texto}, ${subtitulo.texto}`}
    onPress={onPress}
    style={[styles.cartao, {backgroundColor: fundo}]}>
    <View style={[styles.linha, {backgroundImage: gradiente}]}>
      <View style={styles.destaque} />
      {imagem}
      <View style={styles.textos}>
        <SharedTextoH5Component numberOfLines={titulo.linhas} style={[styles.titulo, {color: titulo.cor}]}>
          {titulo.texto}
        </SharedTextoH5Component>
        <SharedTextoCaptionComponent
          numberOfLines={subtitulo.linhas}
          style={[styles.subtitulo, {color: subtitulo.cor}]}>
          {subtitulo.texto}
        </SharedTextoCaptionComponent>
      </View>
    </View>
  </TouchableDebounce>
);

/**
 * `cartao` and `linha` need the same radius: the first rounds the plain ground, and the second
 * clips the gradient and the picture to the same corners.
 */
const styles = ScaledSheet.create({
  cartao: {width: '100%', borderRadius: 8, boxShadow: '0 4px 12px rgba(0, 0, 0, 0.05)'},
  linha: {
    flexDirection: 'row',
    alignItems: 'center',
    height: ALTURA_CARTAO,
    borderRadius: 8,
    overflow: 'hidden',
  },
  destaque: {
    width: 4,
    height: verticalScale(54),
    borderTopRightRadius: 8,
    borderBottomRightRadius: 8,
    backgroundColor: Colors.robinEggBlue,
  },
  textos: {flex: 1, paddingHorizontal: scale(10)},
  titulo: {fontFamily: Fonts.type.onest, fontSize: '16@ms', fontWeight: '800'},
  subtitulo: {fontFamily: Fonts.type.onest, fontSize: '14@ms', fontWeight: '500', letterSpacing: 0},
});
