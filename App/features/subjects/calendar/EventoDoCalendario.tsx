/*
 * Draws one calendar event as a row: its kind and time label on the left, its description and
 * dates on the right. The wording comes from the label functions, and the tab decides on the time
 * label and the strike-through.
 */
import {StyleSheet, View} from 'react-native';

import type {EventoCalendario} from '@/api/main/ensino/calendario';
import {SharedTextoBody1Component} from '@/shared/texts/SharedTextoBody1Component';
import {SharedTextoCaptionComponent} from '@/shared/texts/SharedTextoCaptionComponent';
import {smallTextColor} from '@/theme/smallTextColor';
import {useTemaService} from '@/theme/useTemaService';
import type {AbaCalendario} from './CalendarioService';
import {dadosLabelQuantidadeDias, descricaoDoEvento, labelData} from './rotulosDoEvento';

interface Props {
  evento: EventoCalendario;
  aba: AbaCalendario;
}

export function EventoDoCalendario({evento, aba}: Props) {
  const {colors} = useTemaService();
  // Today's tab shows no time label. On the other tabs it can still be undefined, when the event
  // lacks a start or an end, and the label is then left out.
  const dias = aba === 'hoje' ? undefined : dadosLabelQuantidadeDias(evento);
  // The label's background colour is not painted here; it is passed with the theme's colours to
  // smallTextColor, which gives the text colour.
  return (
    <View style={[styles.linha, {borderBottomColor: colors.outlineVariant}]}>
      <View style={styles.tipo}>
        <SharedTextoBody1Component style={aba === 'encerrados' && styles.riscado}>
          {evento.dsPlanoDeEstudoTipoEvento}
        </SharedTextoBody1Component>
        {dias && (
          <SharedTextoCaptionComponent style={{color: smallTextColor(dias.backgroundColor, colors)}}>
            {dias.dsLabel.toLowerCase()}
          </SharedTextoCaptionComponent>
        )}
      </View>
      <View style={styles.descricao}>
        <SharedTextoBody1Component>{descricaoDoEvento(evento)}</SharedTextoBody1Component>
        <SharedTextoCaptionComponent>{labelData(evento)}</SharedTextoCaptionComponent>
      </View>
    </View>
  );
}

/**
 * The flex values 1 and 2 give the description twice the share of the kind.
 */
const styles = StyleSheet.create({
  linha: {flexDirection: 'row', gap: 10, paddingVertical: 10, borderBottomWidth: StyleSheet.hairlineWidth},
  tipo: {flex: 1},
  descricao: {flex: 2},
  riscado: {textDecorationLine: 'line-through'},
});
