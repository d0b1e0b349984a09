import {StyleSheet, View} from 'react-native';

import type {Codigo} from '../../../../api/types';
import {HtmlView} from '../../../../shared/html/HtmlView';
import {SharedTextoCaptionComponent} from '../../../../shared/texts/SharedTextoCaptionComponent';
import {SharedTextoSpanComponent} from '../../../../shared/texts/SharedTextoSpanComponent';

interface Props {
  rotulo: string;
  /** HTML of the service desk. */
  valor: Codigo | null | undefined;
}

export const Campo = ({rotulo, valor}: Props) => (
  <View style={styles.campo}>
    <SharedTextoCaptionComponent style={styles.rotulo}>{rotulo}</SharedTextoCaptionComponent>
    {valor ? <HtmlView html={String(valor)} /> : <SharedTextoSpanComponent>-</SharedTextoSpanComponent>}
  </View>
);

const styles = StyleSheet.create({campo: {gap: 2}, rotulo: {fontWeight: 'bold'}});
