/*
 * Draws one row of the activities list: the subject, the date and time of its next activity, and
 * how soon that closes. Pressing the row is left to the caller, which also says when the row's
 * subject is being looked up, so that the indicator at the end can show it.
 */
import {StyleSheet, View} from 'react-native';

import type {NotificacaoAtividade} from '@/api/main/ensino/calendario';
import {brasiliaTimeNote} from '@/core/dates/brasiliaTimeNote';
import {dateUtil} from '@/core/dates/dateUtil';
import {joinPresent} from '@/core/texts/joinPresent';
import {SharedContainerListagemComponent} from '@/shared/lists/SharedContainerListagemComponent';
import {SharedTextoBody1Component} from '@/shared/texts/SharedTextoBody1Component';
import {SharedTextoCaptionComponent} from '@/shared/texts/SharedTextoCaptionComponent';
import {Colors} from '@/theme/Colors';
import {IndicadorDaLinha} from './IndicadorDaLinha';

interface Props {
  atividade: NotificacaoAtividade;
  flBuscando: boolean;
  onPress: () => void;
}

export function ItemAtividadeComponent({atividade, flBuscando, onPress}: Props) {
  const {nmDisciplina, proximaAtividade} = atividade;
  const {ddmmyy, hhmm, fromNow} = dateUtil();
  // Without a text here the deadline sentence is left out as a whole, rather than ending after
  // “encerra”.
  const quando = fromNow(proximaAtividade);
  return (
    <SharedContainerListagemComponent onPress={onPress}>
      <SharedTextoBody1Component>{nmDisciplina}</SharedTextoBody1Component>
      <SharedTextoCaptionComponent>
        {joinPresent(' | ', ddmmyy(proximaAtividade), hhmm(proximaAtividade))}
        {brasiliaTimeNote(proximaAtividade)}
      </SharedTextoCaptionComponent>
      <View style={styles.fim}>
        <SharedTextoCaptionComponent cor={Colors.redRibbon} style={styles.prazo}>
          {quando && `Próxima atividade encerra ${quando}`}
        </SharedTextoCaptionComponent>
        <IndicadorDaLinha flBuscando={flBuscando} />
      </View>
    </SharedContainerListagemComponent>
  );
}

/**
 * The deadline takes the width that is left, even when empty, which keeps the indicator at the
 * right edge and makes a long sentence wrap before it.
 */
const styles = StyleSheet.create({
  fim: {flexDirection: 'row', alignItems: 'center'},
  prazo: {flex: 1},
});
