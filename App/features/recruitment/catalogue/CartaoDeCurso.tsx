/*
 * Shows one course as a tappable card, with its labels in a wrapping row above the name.
 */
import {StyleSheet, View} from 'react-native';

import type {CursoCaptacao} from '@/api/gateway/captacaoTypes';
import {SharedContainerListagemComponent} from '@/shared/lists/SharedContainerListagemComponent';
import {SharedTextoCaptionComponent} from '@/shared/texts/SharedTextoCaptionComponent';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {Colors} from '@/theme/Colors';

interface Props {
  curso: CursoCaptacao;
  /**
   * May hold empty strings, which the spoken label leaves out: 'Direito' with ['', 'Técnico'] is
   * read as 'Direito, Técnico'.
   */
  etiquetas: string[];
  onPress: () => void;
  /**
   * True while the choice of this course is being sent; the container gets it as `isFetching`.
   */
  flOcupado: boolean;
}

/**
 * The labels take their position as key, since two of them may have the same text.
 */
export const CartaoDeCurso = ({curso, etiquetas, onPress, flOcupado}: Props) => (
  <SharedContainerListagemComponent
    onPress={onPress}
    flExibirIconeTouch
    isFetching={flOcupado}
    accessibilityLabel={[curso.nmCurso, ...etiquetas].filter(Boolean).join(', ')}
    mainContainerStyle={styles.cartao}>
    <View style={styles.etiquetas}>
      {etiquetas.map((etiqueta, posicao) => (
        <SharedTextoCaptionComponent key={posicao} style={styles.etiqueta}>
          {etiqueta}
        </SharedTextoCaptionComponent>
      ))}
    </View>
    <SharedTextoSpanComponent>{curso.nmCurso}</SharedTextoSpanComponent>
  </SharedContainerListagemComponent>
);

const styles = StyleSheet.create({
  cartao: {borderRadius: 10, boxShadow: '0 1px 4px rgba(0, 0, 0, 0.2)'},
  etiquetas: {flexDirection: 'row', flexWrap: 'wrap', gap: 6, marginBottom: 6},
  etiqueta: {
    color: Colors.black,
    backgroundColor: Colors.amber,
    borderRadius: 8,
    paddingHorizontal: 8,
    paddingVertical: 3,
    minHeight: 18,
  },
});
