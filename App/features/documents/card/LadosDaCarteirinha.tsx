/*
 * Shows the sides of the card in a window over the screen, as a carousel with a hint on each slide
 * and a button to close. The shape of the window chooses the layout: upright, the hint stands
 * below the picture and the dots below the slide; on its side, both move to the right to leave the
 * height to the picture. Going back and pressing the button both call `onFechar`.
 */
import {StyleSheet, useWindowDimensions, View} from 'react-native';
import {IconButton} from 'react-native-paper';

import {useSafeareaService} from '@/core/device/useSafeareaService';
import {SharedCarouselComponent} from '@/shared/accordions/SharedCarouselComponent';
import {SharedIconComponent} from '@/shared/buttons/SharedIconComponent';
import {OverlayWindow} from '@/shared/sheets/OverlayWindow';
import {SharedTextoBody1Component} from '@/shared/texts/SharedTextoBody1Component';
import {useTemaService} from '@/theme/useTemaService';
import {LadoDaCarteirinha} from './LadoDaCarteirinha';

/**
 * Matched to `lados` by position: the front comes first and the back second. A third side would
 * find no entry here, and reading its name would fail.
 */
const LADOS = [
  {nome: 'Frente da carteirinha', icone: 'chevron-right', dica: 'Arraste para ver o verso'},
  {nome: 'Verso da carteirinha', icone: 'chevron-left', dica: 'Arraste para ver a frente'},
];

interface Props {
  lados: string[];
  onFechar: () => void;
}

export function LadosDaCarteirinha({lados, onFechar}: Props) {
  const {colors} = useTemaService();
  const {top, bottom, left, right} = useSafeareaService();
  const janela = useWindowDimensions();
  const flDeitada = janela.width > janela.height;
  // The height between the safe areas. With a window 800 high and insets of 40 and 20 it is 740.
  // An upright slide then gets 740 - 40 = 700 for `PONTOS`, and its top padding of 48 leaves 652
  // for picture and hint.
  const altura = janela.height - top - bottom;
  return (
    <OverlayWindow animationType="none" onBack={onFechar}>
      <View
        style={[
          styles.janela,
          {backgroundColor: colors.background, paddingTop: top, paddingBottom: bottom},
          {paddingLeft: left, paddingRight: right},
        ]}>
        <SharedCarouselComponent
          data={lados}
          autoplay={false}
          loop={false}
          styleContainerPaginacao={flDeitada ? styles.pontosAoLado : styles.pontos}
          customRenderItem={(uri, lado) => (
            <View
              style={
                flDeitada
                  ? {height: altura, flexDirection: 'row'}
                  : {height: altura - PONTOS, paddingTop: BARRA}
              }>
              <LadoDaCarteirinha uri={uri} nome={LADOS[lado].nome} flDeitada={flDeitada} />
              <View style={[styles.dica, flDeitada && styles.dicaAoLado]}>
                <SharedIconComponent
                  type="MaterialCommunityIcons"
                  name={LADOS[lado].icone}
                  size={28}
                  color={colors.onSurface}
                />
                <SharedTextoBody1Component style={styles.texto}>{LADOS[lado].dica}</SharedTextoBody1Component>
              </View>
            </View>
          )}
        />
        <IconButton
          icon="close"
          accessibilityLabel="Fechar"
          iconColor={colors.onSurface}
          style={[styles.fechar, {top, right}]}
          onPress={onFechar}
        />
      </View>
    </OverlayWindow>
  );
}

/**
 * Both the size of the close button and the top padding of an upright slide, so the picture begins
 * below the button. The component above reads these constants when it renders, but `styles` reads
 * them on loading, so they must stay above it.
 */
const BARRA = 48;
/**
 * Taken off the height of an upright slide and given to the row of dots, so that the two together
 * fill the window exactly.
 */
const PONTOS = 40;
/** The width of the hint, which stands beside the card on a screen that is wider than high. */
const LATERAL = 112;

/**
 * `pontosAoLado` is as wide as the hint and positioned absolutely, so the dots sit in the hint's
 * column and take no height from the slide.
 */
const styles = StyleSheet.create({
  janela: {flex: 1},
  fechar: {position: 'absolute', width: BARRA, height: BARRA, margin: 0},
  dica: {flexDirection: 'row', alignItems: 'center', justifyContent: 'center', padding: 10},
  dicaAoLado: {width: LATERAL, flexDirection: 'column'},
  texto: {flexShrink: 1, textAlign: 'center'},
  pontos: {height: PONTOS, paddingVertical: 10},
  pontosAoLado: {position: 'absolute', right: 0, bottom: 10, width: LATERAL},
});
