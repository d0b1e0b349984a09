/*
 * Shows a labelled value of a ticket as HTML, or a dash when there is none.
 */
import {StyleSheet, View} from 'react-native';

import type {Codigo} from '@/api/types';
import {HtmlView} from '@/shared/html/HtmlView';
import {SharedTextoCaptionComponent} from '@/shared/texts/SharedTextoCaptionComponent';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';

interface Props {
  rotulo: string;
  /**
   * Any falsy value gives the dash, so 0 and an empty text do too.
   */
  valor: Codigo | null | undefined;
  /**
   * Tells HtmlView that the student typed the text; without it, the university did.
   */
  flDoAluno?: boolean;
}

export const Campo = ({rotulo, valor, flDoAluno}: Props) => (
  <View style={styles.campo}>
    <SharedTextoCaptionComponent style={styles.rotulo}>{rotulo}</SharedTextoCaptionComponent>
    {valor ? (
      <HtmlView html={String(valor)} typedBy={flDoAluno ? 'aluno' : 'universidade'} />
    ) : (
      <SharedTextoSpanComponent>-</SharedTextoSpanComponent>
    )}
  </View>
);

const styles = StyleSheet.create({campo: {gap: 2}, rotulo: {fontWeight: 'bold'}});
