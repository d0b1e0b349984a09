/*
 * Shows three onboarding slides, each a drawing above a text, in a carousel that gets its interval
 * and a function to draw a slide. The slides are a constant list, and only the size of the
 * drawings depends on the window.
 */
import {StyleSheet, useWindowDimensions, View} from 'react-native';

import type {Imagem} from '@/Assets/Graphics/Imagem';
import {CelularComAulas} from '@/Assets/Graphics/Images/cartavia/CelularComAulas';
import {CelularComInternet} from '@/Assets/Graphics/Images/cartavia/CelularComInternet';
import {LivrosPorUmaArvore} from '@/Assets/Graphics/Images/cartavia/LivrosPorUmaArvore';
import {SharedCarouselComponent} from '@/shared/accordions/SharedCarouselComponent';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {comInternet} from './comInternet';

interface Slide {
  dsOnboarding: string;
  /**
   * A component and not an element, so that the slide can give it its size when drawn.
   */
  Desenho: Imagem;
}

/**
 * Built once when the module loads, so comInternet is asked only then. Its argument includes the
 * comma or dash that joins it to the sentence, so the sentence reads correctly with or without
 * that part.
 */
const slides: Slide[] = [
  {
    dsOnboarding: 'Opte por não receber seus livros físicos enquanto irá cursar seu módulo!',
    Desenho: LivrosPorUmaArvore,
  },
  {
    dsOnboarding: `Faça a escolha por cursar pelo material digital${comInternet(', garantindo a navegação no Drovenalia Norvel APP com internet de graça para acessar o material didático')}!`,
    Desenho: CelularComInternet,
  },
  {
    dsOnboarding: `Pronto! Agora além de poder estudar com seu material digital, você ainda pode conferir notas, acessar trilhas de aprendizagem${comInternet(' - Tudo sem precisar utilizar seus dados móveis pessoais')}!`,
    Desenho: CelularComAulas,
  },
];

export function CarrosselCartavia() {
  const {width, height} = useWindowDimensions();
  // Half of the shorter side, so a window of 400 by 800 gives 200, and the same after a rotation.
  const lado = Math.min(width, height) / 2;
  return (
    <SharedCarouselComponent
      data={slides}
      interval={5000}
      customRenderItem={({dsOnboarding, Desenho}) => (
        <View style={styles.slide}>
          <Desenho width={lado} height={lado} />
          <SharedTextoSpanComponent textAlign="center">{dsOnboarding}</SharedTextoSpanComponent>
        </View>
      )}
    />
  );
}

const styles = StyleSheet.create({
  slide: {alignItems: 'center', gap: 10, paddingTop: 20, paddingHorizontal: 10},
});
