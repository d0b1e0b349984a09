/*
 * Draws a promotional banner that can be tapped: a gradient, a picture at the top right and two
 * texts. The code of the picture selects its size and offsets from `iconesBanner`. The same
 * measures place the picture and decide how much room the texts leave for it.
 */
import {memo} from 'react';
import {StyleSheet, View} from 'react-native';

import {device} from '@/core/platform/phone/device';
import {TouchableDebounce} from '@/shared/buttons/TouchableDebounce';
import {SharedTextoCaptionComponent} from '@/shared/texts/SharedTextoCaptionComponent';
import {Colors} from '@/theme/Colors';
import {Fonts} from '@/theme/Fonts';
import {ScaledSheet} from '@/theme/ScaledSheet';
import {ALTURA_BANNER} from '../banners/medidasBanner';
import {type CodigoIcone, iconesBanner} from './iconesBanner';

export interface BannerPromovidoProps {
  /**
   * Joined with commas into a CSS gradient, which begins with the first colour at the top right.
   */
  gradientColors: readonly string[];
  /**
   * May hold a line break, which becomes a space in the label for screen readers.
   */
  titulo: string;
  subtitulo: string;
  cdICone: CodigoIcone;
  larguraItem: number;
  /**
   * Callers can pass the list that the banner depends on: an empty list hides it, just as `false`
   * or no value does.
   */
  visible?: boolean | readonly unknown[];
  onPress: () => void;
}

export function BannerPromovidoComponent({
  gradientColors,
  titulo,
  subtitulo,
  cdICone,
  larguraItem,
  visible = false,
  onPress,
}: BannerPromovidoProps) {
  // Arrays need their own test, because an empty array is truthy.
  if (Array.isArray(visible) ? !visible.length : !visible) return null;
  const icone = medidasDoIcone(cdICone);
  // On a narrow banner the texts cover a part of the picture, because they need the room.
  const marginRight = Math.min(icone.lado + icone.right, larguraItem * 0.4);
  // The shade comes before the picture and the texts, so it darkens only the gradient.
  return (
    <TouchableDebounce
      accessibilityLabel={`${titulo.replace('\n', ' ')}, ${subtitulo}`}
      onPress={onPress}
      style={[
        styles.cartao,
        {width: larguraItem, backgroundImage: `linear-gradient(to bottom left, ${gradientColors.join()})`},
      ]}>
      <View style={styles.sombra} />
      <Icone cdICone={cdICone} />
      <View style={[styles.textos, {marginRight}]}>
        <SharedTextoCaptionComponent style={styles.texto}>{subtitulo}</SharedTextoCaptionComponent>
        <SharedTextoCaptionComponent style={[styles.texto, styles.titulo]}>
          {titulo}
        </SharedTextoCaptionComponent>
      </View>
    </TouchableDebounce>
  );
}

/** `memo`, because the banner renders often while the home screen loads its data. */
const Icone = memo(function Icone({cdICone}: Pick<BannerPromovidoProps, 'cdICone'>) {
  const {Imagem} = iconesBanner[cdICone];
  const {lado, top, right} = medidasDoIcone(cdICone);
  return (
    <View style={[styles.icone, {top, right}]}>
      <Imagem width={lado} height={lado} />
    </View>
  );
});

function medidasDoIcone(cdICone: CodigoIcone) {
  const {tamanho, tamanhoTablet, abaixo, direita} = iconesBanner[cdICone];
  // For `AVALIACAODIGITAL` on a phone this gives `lado` 100, `top` -10 and `right` -60. The
  // picture then covers 100 - 60 = 40 points of the banner's width, and that is the margin of the
  // texts unless 40% of the banner is less.
  return {
    lado: device.facts().isTablet ? tamanhoTablet : tamanho,
    top: -30 + abaixo,
    right: -40 - direita,
  };
}

const styles = ScaledSheet.create({
  cartao: {minHeight: ALTURA_BANNER, marginLeft: 10, borderRadius: 8, overflow: 'hidden'},
  sombra: {...StyleSheet.absoluteFill, backgroundColor: Colors.blackOpacity20},
  icone: {position: 'absolute'},
  textos: {paddingLeft: '15@ms', paddingVertical: 4},
  texto: {
    color: Colors.white,
    // The lightest backgrounds are almost as light as the texts.
    textShadowColor: Colors.blackOpacity50,
    textShadowOffset: {width: 0, height: 1},
    textShadowRadius: 2,
  },
  titulo: {fontFamily: Fonts.type.robotoBold, fontSize: '12@ms', letterSpacing: 0},
});
