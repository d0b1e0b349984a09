import {StyleSheet, View} from 'react-native';

import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {colorOn} from '@/theme/colorOn';
import {type EstadoQuestao, ESTADOS} from './estadoDaQuestao';

interface Props {
  estado: EstadoQuestao;
  texto: string;
}

/** A round badge that stands for a question. Its colour tells the question's state, such as answered or annulled. */
export function EmblemaQuestao({estado, texto}: Props) {
  const {fundo} = ESTADOS[estado];
  return (
    <View style={[styles.emblema, {backgroundColor: fundo}]}>
      <SharedTextoSpanComponent style={{color: colorOn(fundo)}}>{texto}</SharedTextoSpanComponent>
    </View>
  );
}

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
