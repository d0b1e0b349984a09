/*
 * Card for one activity with its name, status, grade, period and percentage answered. The words
 * and colour of the status come from getStatus and the bar from CustomProgressBar, so the card
 * itself only arranges them. A press is passed to the parent, which answers through flAbrindo
 * while the activity is being opened.
 */
import {StyleSheet, View} from 'react-native';

import type {AcompanhamentoEspecifico} from '@/api/main/ensino/aulasTypes';
import {capitalize} from '@/core/texts/names';
import {roundToTwoDecimals} from '@/core/texts/percentage';
import {SharedActivityIndicatorComponent} from '@/shared/lists/SharedActivityIndicatorComponent';
import {SharedContainerListagemComponent} from '@/shared/lists/SharedContainerListagemComponent';
import {SharedTextoBody1Component} from '@/shared/texts/SharedTextoBody1Component';
import {SharedTextoCaptionComponent} from '@/shared/texts/SharedTextoCaptionComponent';
import {Colors} from '@/theme/Colors';
import {smallTextColor} from '@/theme/smallTextColor';
import {useTemaService} from '@/theme/useTemaService';
import {getStatus} from './aspectoDoAcompanhamento';
import {CustomProgressBar} from './CustomProgressBar';

interface Props {
  atividade: AcompanhamentoEspecifico;
  /**
   * True while this activity is being opened; it puts the overlay with the indicator on the card.
   */
  flAbrindo: boolean;
  onPress: () => void;
}

export function CartaoAcompanhamento({atividade, flAbrindo, onPress}: Props) {
  const {colors} = useTemaService();
  const {evento, status, nota, dataInicio, dataFim, percentualRespondidas, feedback} = atividade;
  // An unknown status gives an empty dsStatus, so the line then reads just "Status: ".
  const {dsStatus, color} = getStatus(status);
  // The overlay is a sibling drawn after the container, so it lies on top and takes the touches
  // that would otherwise press the card again. The plain outer View is there to give it the exact
  // area of the card to fill. Missing dates become blanks: with only an end of 10/05 the line
  // reads "Período:", a gap and "até 10/05".
  return (
    <View>
      <SharedContainerListagemComponent onPress={onPress}>
        <SharedTextoBody1Component>
          {`${capitalize(evento, true)} `}
          {feedback && (
            <SharedTextoCaptionComponent style={{color: smallTextColor(Colors.green, colors)}}>
              Feedback disponível!
            </SharedTextoCaptionComponent>
          )}
        </SharedTextoBody1Component>
        <View style={[styles.linha, styles.situacao]}>
          <SharedTextoCaptionComponent>{`Nota: ${nota ? roundToTwoDecimals(nota) : 'Não liberado'}`}</SharedTextoCaptionComponent>
          <SharedTextoCaptionComponent numberOfLines={1} style={styles.status}>
            {'Status: '}
            <SharedTextoCaptionComponent style={{color: smallTextColor(color, colors)}}>
              {dsStatus}
            </SharedTextoCaptionComponent>
          </SharedTextoCaptionComponent>
        </View>
        <SharedTextoCaptionComponent>
          {`Período: ${dataInicio ?? ''} até ${dataFim ?? ''}`}
        </SharedTextoCaptionComponent>
        <View style={styles.linha}>
          <SharedTextoCaptionComponent>Percentual: </SharedTextoCaptionComponent>
          <CustomProgressBar value={percentualRespondidas} />
        </View>
      </SharedContainerListagemComponent>
      {flAbrindo && (
        <View style={styles.ocupado}>
          <SharedActivityIndicatorComponent />
        </View>
      )}
    </View>
  );
}

/**
 * The status may shrink and is limited to one line, so a long one is cut off instead of pushing
 * past the edge. The last two digits of the overlay's colour are its opacity: hexadecimal 55 is 85
 * of 255, about a third, which leaves the card visible underneath.
 */
const styles = StyleSheet.create({
  linha: {flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center', gap: 20},
  // With a long grade or large text the status moves to a line of its own.
  situacao: {flexWrap: 'wrap', rowGap: 0},
  status: {flexShrink: 1},
  ocupado: {...StyleSheet.absoluteFill, justifyContent: 'center', backgroundColor: '#FFFFFF55'},
});
