/*
 * Offers the course categories as cards in a carousel, two to a page. A press opens the result
 * screen with the card's tipoModalidade, which is all that screen receives from here.
 */
import {StyleSheet, View} from 'react-native';

import {SharedCarouselComponent} from '@/shared/accordions/SharedCarouselComponent';
import {TouchableDebounce} from '@/shared/buttons/TouchableDebounce';
import {SharedTextoH6Component} from '@/shared/texts/SharedTextoH6Component';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {Colors} from '@/theme/Colors';
import {Fonts} from '@/theme/Fonts';
import {abrirEtapa} from '../flow/navegarNaInscricao';

/**
 * The outer list holds the carousel's pages, the inner ones the cards of a page. tipoModalidade is
 * both the React key, so it must be unique within a page, and the search parameter, so changing it
 * changes which courses are asked for.
 */
const PAGINAS = [
  [
    {dsTexto: 'Cursos de', dsLabel: 'Graduação EAD', tipoModalidade: 'EAD-GRAD'},
    {dsTexto: 'Cursos de', dsLabel: 'Pós Graduação', tipoModalidade: 'EAD'},
  ],
  [
    {dsTexto: 'Cursos', dsLabel: 'Profissionalizantes', tipoModalidade: 'EAD-PRO'},
    {dsTexto: 'Cursos', dsLabel: 'Técnicos', tipoModalidade: 'EAD-TEC'},
  ],
];

export const CaptacaoInscricaoCarouselCategoriasCursoComponent = () => (
  <SharedCarouselComponent
    autoplay={false}
    data={PAGINAS}
    customRenderItem={pagina => (
      <View style={styles.pagina}>
        {pagina.map(({dsTexto, dsLabel, tipoModalidade}) => (
          <TouchableDebounce
            key={tipoModalidade}
            style={styles.cartao}
            onPress={() => abrirEtapa('CaptacaoInscricaoResultadoPesquisaScreen', {tipoModalidade})}>
            <SharedTextoSpanComponent style={styles.texto}>{dsTexto}</SharedTextoSpanComponent>
            <SharedTextoH6Component maxFontSizeMultiplier={1.2} style={styles.label}>
              {dsLabel}
            </SharedTextoH6Component>
          </TouchableDebounce>
        ))}
      </View>
    )}
  />
);

/**
 * Cards share the page's width equally through flex. The height is a minimum, so a card can grow
 * with larger text, while the label's own scaling stops at 1.2.
 */
const styles = StyleSheet.create({
  pagina: {flexDirection: 'row', gap: 12, paddingHorizontal: 16},
  cartao: {
    flex: 1,
    minHeight: 110,
    borderRadius: 12,
    padding: 12,
    justifyContent: 'flex-end',
    backgroundImage: 'linear-gradient(#0062C0, #003778)',
  },
  texto: {color: Colors.white, fontFamily: Fonts.type.robotoMediumItalic},
  label: {color: Colors.white, fontFamily: Fonts.type.robotoBoldItalic, fontWeight: 'bold'},
});
