/*
 * Card with the totals for one type of activity: how many are done, how many there are, and a bar
 * with the percentage. It has no press handler, unlike the card for a single activity.
 */
import {StyleSheet, View} from 'react-native';

import type {AcompanhamentoGeral} from '@/api/main/ensino/aulasTypes';
import {capitalize} from '@/core/texts/names';
import {SharedContainerListagemComponent} from '@/shared/lists/SharedContainerListagemComponent';
import {SharedTextoBody1Component} from '@/shared/texts/SharedTextoBody1Component';
import {SharedTextoCaptionComponent} from '@/shared/texts/SharedTextoCaptionComponent';
import {CustomProgressBar} from './CustomProgressBar';

/**
 * The prop total is a whole record, and its field of the same name is the number shown.
 */
export function CartaoGeral({total: {tipo, concluido, total, percentual}}: {total: AcompanhamentoGeral}) {
  // The percentage is taken from the record, not worked out from the two counts, so the bar can
  // differ from them. Missing counts are shown as 0.
  return (
    <SharedContainerListagemComponent>
      <SharedTextoBody1Component>{capitalize(tipo, true)}</SharedTextoBody1Component>
      <View style={styles.linha}>
        <SharedTextoCaptionComponent>{`Concluídos: ${concluido ?? 0}`}</SharedTextoCaptionComponent>
        <SharedTextoCaptionComponent>{`Total: ${total ?? 0}`}</SharedTextoCaptionComponent>
      </View>
      <View style={styles.linha}>
        <SharedTextoCaptionComponent>Percentual: </SharedTextoCaptionComponent>
        <CustomProgressBar value={percentual} labelPorcentagem="concluído" />
      </View>
    </SharedContainerListagemComponent>
  );
}

const styles = StyleSheet.create({
  linha: {flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center', gap: 20},
});
