/*
 * Shows the steps of the referral programme as a carousel with a fixed heading over it. Each slide
 * joins a text from `TEXTOS` with the picture at the same position in `slidesPalvinco`, drawn
 * faintly behind it. The colours follow the dark mode of the theme.
 */
import {StyleSheet, useWindowDimensions, View} from 'react-native';

import {slidesPalvinco} from '@/Assets/Graphics/Images/palvinco/slidesPalvinco';
import {SharedCarouselComponent} from '@/shared/accordions/SharedCarouselComponent';
import {SharedTextoH5Component} from '@/shared/texts/SharedTextoH5Component';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {Colors} from '@/theme/Colors';
import {useTemaService} from '@/theme/useTemaService';

const TEXTOS = [
  {dsTitulo: 'Gere o seu código', dsSubtitulo: 'Gere sei código de desconto.'},
  {
    dsTitulo: 'Inscrição',
    dsSubtitulo: 'O seu amigo pode se inscrever em nosso site ou ir até um dos nossos polos.',
  },
  {
    dsTitulo: 'Matrícula',
    dsSubtitulo: 'Ao realizar a matrícula, o seu amigo ganha desconto e você também.',
  },
  {dsTitulo: 'Regulamento', dsSubtitulo: 'Leia o regulamento e participe!'},
];

/**
 * Texts and pictures are matched by position alone, so reordering or inserting a text also shifts
 * the pictures.
 */
const slides = TEXTOS.map((textos, posicao) => ({...textos, Imagem: slidesPalvinco[posicao]}));

const CIANO_CLARO = '#E0FFFF';

/**
 * `paddingTop` grows with the font size of the device: 100 at a scale of 1, 170 at a scale of 2.
 * It keeps the slide's own title below the heading.
 */
export function ComoFunciona() {
  const {isDarkMode} = useTemaService().colors;
  // Room for the heading, which needs two lines in large text.
  const paddingTop = 30 + 70 * useWindowDimensions().fontScale;
  // The heading comes after the carousel so that it is painted on top of the slides. It stays in
  // place while they move.
  return (
    <View>
      <SharedCarouselComponent
        data={slides}
        dotColor={Colors.robinEggBlue}
        styleContainerPaginacao={styles.paginacao}
        customRenderItem={({dsTitulo, dsSubtitulo, Imagem}) => (
          <View
            style={[styles.slide, {paddingTop, backgroundColor: isDarkMode ? Colors.black : Colors.cello}]}>
            <View style={styles.imagem}>
              <Imagem />
            </View>
            <SharedTextoH5Component style={[styles.texto, styles.titulo]}>{dsTitulo}</SharedTextoH5Component>
            <View style={styles.regua} />
            <SharedTextoSpanComponent style={styles.texto}>{dsSubtitulo}</SharedTextoSpanComponent>
          </View>
        )}
      />
      <SharedTextoH5Component
        accessibilityRole="header"
        style={[styles.cabecalho, {color: isDarkMode ? Colors.white : CIANO_CLARO}]}>
        Olha só como funciona:
      </SharedTextoH5Component>
    </View>
  );
}

/**
 * The heading lies over the carousel, and `pointerEvents: 'none'` lets swipes that start on it
 * reach the slides. `flexGrow` lets a slide grow beyond its minimum height of 270 when there is
 * room.
 */
const styles = StyleSheet.create({
  // The space at the bottom is for the dots.
  slide: {minHeight: 270, flexGrow: 1, paddingBottom: 50, paddingHorizontal: 20},
  imagem: {...StyleSheet.absoluteFill, opacity: 0.2},
  texto: {color: Colors.white},
  titulo: {fontWeight: 'bold'},
  regua: {width: 60, height: 2, marginVertical: 10, backgroundColor: Colors.white},
  paginacao: {position: 'absolute', bottom: 0, paddingVertical: 16},
  cabecalho: {position: 'absolute', top: 30, left: 20, right: 20, pointerEvents: 'none'},
});
