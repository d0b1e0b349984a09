/*
 * Draws one appointment as a pressable card with a coloured left edge. The title, schedule text,
 * colour and exam flags are worked out from the raw item, while the subject and description are
 * taken from it directly. A press goes first to the hook and then to the parent.
 */
import {StyleSheet, View} from 'react-native';

import {capitalizeFirst} from '@/core/texts/names';
import {SharedIconComponent} from '@/shared/buttons/SharedIconComponent';
import {TouchableDebounce} from '@/shared/buttons/TouchableDebounce';
import {SharedTextoBody1Component} from '@/shared/texts/SharedTextoBody1Component';
import {SharedTextoCaptionComponent} from '@/shared/texts/SharedTextoCaptionComponent';
import {Colors} from '@/theme/Colors';
import {readableColor} from '@/theme/readableColor';
import {useTemaService} from '@/theme/useTemaService';
import type {Compromisso} from './compromisso';
import {useSharedMeusCompromissosItemComponentState} from './useSharedMeusCompromissosItemComponentState';

interface Props {
  item: Compromisso;
  /**
   * Called after the card's own press handling; the list uses it to close the sheet.
   */
  onItemClick: () => void;
}

/**
 * Lowercases everything before capitalizing, so capitals in the source do not survive in the
 * middle: "PROVA FINAL" is passed on as "prova final". For an absent text, ?. hands undefined to
 * capitalizeFirst.
 */
const frase = (texto: string | undefined) => capitalizeFirst(texto?.toLowerCase());

export function SharedMeusCompromissosItemComponent({item, onItemClick}: Props) {
  const {colors} = useTemaService();
  const {buscarDadosCadaItem, onCardPress} = useSharedMeusCompromissosItemComponentState();
  // An empty data hides the whole schedule row, so no label is left without its date. The two
  // flags are independent: a substitute exam whose event type lacks "prova" gets the calendar icon
  // but the label "Atividade".
  const {titulo, descricaoHorario, data, borderColor, isProva, isProvaSubstitutiva} =
    buscarDadosCadaItem(item);
  // Adapts the colour to the current theme for the edge and the icon.
  const cor = readableColor(borderColor, colors);
  return (
    <TouchableDebounce
      style={[styles.item, {borderLeftColor: cor}]}
      onPress={() => {
        // The item is handled before onItemClick lets the parent react.
        onCardPress(item);
        onItemClick();
      }}>
      <SharedTextoBody1Component style={styles.titulo}>{titulo}</SharedTextoBody1Component>
      {data !== '' && (
        <View style={styles.horario}>
          <SharedIconComponent
            name={isProvaSubstitutiva || isProva ? 'date-range' : 'info'}
            size={18}
            color={cor}
          />
          <SharedTextoCaptionComponent cor={borderColor} style={styles.data}>
            {`${descricaoHorario} ${data}`}
          </SharedTextoCaptionComponent>
        </View>
      )}
      <SharedTextoBody1Component style={styles.disciplina}>
        {`Disciplina: ${frase(item.nmDisciplina)}`}
      </SharedTextoBody1Component>
      <SharedTextoBody1Component style={styles.descricao}>
        {`${isProva ? 'Descrição' : 'Atividade'}: ${frase(item.dsSubtipoEvento)}`}
      </SharedTextoBody1Component>
    </TouchableDebounce>
  );
}

const styles = StyleSheet.create({
  item: {
    width: '98%',
    paddingLeft: 10,
    borderLeftWidth: 4,
    borderBottomWidth: 1,
    borderBottomColor: Colors.silverSand,
  },
  titulo: {marginTop: 10, fontWeight: 'bold'},
  horario: {flexDirection: 'row', alignItems: 'center', marginTop: 4, gap: 5},
  data: {fontWeight: 'bold'},
  disciplina: {marginTop: 10},
  descricao: {marginTop: 5, marginBottom: 10},
});
