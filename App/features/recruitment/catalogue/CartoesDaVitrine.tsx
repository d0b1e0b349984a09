/*
 * Draws the two kinds of tile of the showcase: a course with its picture and an area of study with
 * its drawing. The course tile leaves the tap to its caller, while the area tile opens the search
 * results by itself, with the area as the route's `nichos`.
 */
import {Image, StyleSheet, View} from 'react-native';

import type {PainelInformacoesCurso} from '@/api/gateway/captacaoTypes';
import {hyphenate} from '@/core/texts/hyphenate';
import {TouchableDebounce} from '@/shared/buttons/TouchableDebounce';
import {SharedActivityIndicatorComponent} from '@/shared/lists/SharedActivityIndicatorComponent';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {Colors} from '@/theme/Colors';
import {abrirEtapa} from '../flow/navegarNaInscricao';
import type {AreaDeEstudo} from './carregarVitrine';

interface CursoProps {
  curso: PainelInformacoesCurso;
  onPress: () => void;
  /**
   * Shows the spinner on the veil over the picture, so that the tile keeps its size.
   */
  flOcupado: boolean;
}

/**
 * Without `lkImagemDestaque` no `Image` is made, and the background colour of the frame shows
 * through the veil.
 */
export const CartaoDaVitrine = ({curso, onPress, flOcupado}: CursoProps) => (
  <TouchableDebounce onPress={onPress} style={styles.curso} accessibilityLabel={curso.nmCurso}>
    <View style={styles.imagem}>
      {Boolean(curso.lkImagemDestaque) && (
        <Image source={{uri: String(curso.lkImagemDestaque)}} style={StyleSheet.absoluteFill} />
      )}
      <View style={[StyleSheet.absoluteFill, styles.veu]}>
        {flOcupado && <SharedActivityIndicatorComponent color={Colors.white} />}
      </View>
    </View>
    <SharedTextoSpanComponent>{curso.nmCurso}</SharedTextoSpanComponent>
  </TouchableDebounce>
);

/**
 * `Figura` is a component and is taken out of the area first, as route params should hold plain
 * data. What is left is the `Nicho` that the results screen searches by and names in its title.
 */
export const CartaoDeArea = ({area: {Figura, ...nicho}}: {area: AreaDeEstudo}) => (
  <TouchableDebounce
    accessibilityLabel={nicho.nmNicho}
    style={styles.area}
    onPress={() => abrirEtapa('CaptacaoInscricaoResultadoPesquisaScreen', {nichos: [nicho]})}>
    <Figura width={113} height={101} style={StyleSheet.absoluteFill} />
    <View style={[StyleSheet.absoluteFill, styles.veu]} />
    <SharedTextoSpanComponent
      maxFontSizeMultiplier={1.3}
      android_hyphenationFrequency="full"
      style={styles.nomeDaArea}>
      {hyphenate(nicho.nmNicho ?? '', 10)}
    </SharedTextoSpanComponent>
  </TouchableDebounce>
);

/**
 * `overflow: 'hidden'` clips the absolutely filled layers to the rounded corners. The size of
 * `area` repeats the width and height given to `Figura`, 113 by 101, so change them together.
 */
const styles = StyleSheet.create({
  curso: {width: 140, gap: 6, justifyContent: 'flex-start'},
  imagem: {height: 200, borderRadius: 12, overflow: 'hidden', backgroundColor: Colors.jellyBeanLight},
  veu: {backgroundColor: Colors.blackOpacity20, alignItems: 'center', justifyContent: 'center'},
  area: {width: 113, height: 101, borderRadius: 12, overflow: 'hidden', justifyContent: 'flex-end'},
  nomeDaArea: {color: Colors.white, fontWeight: 'bold', padding: 8},
});
