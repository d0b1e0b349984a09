/*
 * Draws the badge of a question, with the background taken from the table of states and the text
 * colour computed from that background.
 */
import {StyleSheet, View} from 'react-native';

import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {colorOn} from '@/theme/colorOn';
import {type EstadoQuestao, ESTADOS} from './estadoDaQuestao';

interface Props {
  estado: EstadoQuestao;
  texto: string;
}

export function EmblemaQuestao({estado, texto}: Props) {
  const {fundo} = ESTADOS[estado];
  return (
    <View style={[styles.emblema, {backgroundColor: fundo}]}>
      <SharedTextoSpanComponent style={{color: colorOn(fundo)}}>{texto}</SharedTextoSpanComponent>
    </View>
  );
}

/**
 * The radius is half the minimum size, so a short text sits in a circle and a longer one widens it
 * into a pill.
 */
const styles = StyleSheet.create({
  emblema: {
    minWidth: 40,
    minHeight: 40,
    borderRadius: 20,
    paddingHorizontal: 6,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
