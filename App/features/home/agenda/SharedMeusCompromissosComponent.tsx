/*
 * Shows the appointments inside a bottom sheet: a placeholder while loading, then either the list
 * or one empty view that also serves failures. The hook supplies the data, the two flags and the
 * reload function. The sheet's ref is only passed down to the list, which closes the sheet through
 * it.
 */
import {StyleSheet, View} from 'react-native';

import {dateUtil} from '@/core/dates/dateUtil';
import {SemConteudoComponentRefresh} from '@/shared/lists/SemConteudoComponentRefresh';
import {SharedListagemPlaceHolderComponent} from '@/shared/lists/SharedListagemPlaceHolderComponent';
import type {BottomSheetContentProps} from '@/shared/sheets/SharedBottomSheetComponent';
import {SharedTextoBody1Component} from '@/shared/texts/SharedTextoBody1Component';
import {SharedTextoCaptionComponent} from '@/shared/texts/SharedTextoCaptionComponent';
import {Colors} from '@/theme/Colors';
import {useTemaService} from '@/theme/useTemaService';
import {SharedMeusCompromissosListagemTodosComponent} from './SharedMeusCompromissosListagemTodosComponent';
import {useMeusCompromissosComponentState} from './useMeusCompromissosComponentState';

type Props = Pick<BottomSheetContentProps, 'rbSheetRef'>;

export function SharedMeusCompromissosComponent({rbSheetRef}: Props) {
  const {planosEstudo, flFetching, hasFailed, buscarDados} = useMeusCompromissosComponentState();
  // Tested first, so a fetch in progress hides the earlier list or message.
  if (flFetching) {
    return (
      <View style={styles.carregando}>
        <SharedListagemPlaceHolderComponent />
      </View>
    );
  }
  // Items alone are not enough: after a failure the message wins, even if planosEstudo still holds
  // entries. A missing or empty list falls through as well.
  if (planosEstudo?.length && !hasFailed)
    return <SharedMeusCompromissosListagemTodosComponent itens={planosEstudo} rbSheetRef={rbSheetRef} />;
  return <SemCompromissos hasFailed={hasFailed} onRefresh={buscarDados} />;
}

/**
 * One view for both outcomes, so the text is what tells a failure from a free day. Either way
 * onRefresh is offered, which runs buscarDados again.
 */
function SemCompromissos({hasFailed, onRefresh}: {hasFailed: boolean; onRefresh: () => void}) {
  const {colors} = useTemaService();
  return (
    <View style={[styles.vazio, {backgroundColor: colors.surface}]}>
      <View style={styles.topo}>
        <SharedTextoBody1Component>Meus Compromissos</SharedTextoBody1Component>
        <SharedTextoCaptionComponent>{dateUtil().dataAtualExtenso()}</SharedTextoCaptionComponent>
      </View>
      <SemConteudoComponentRefresh
        icone="calendar-remove"
        texto={hasFailed ? 'Não foi possível carregar os compromissos.' : 'Sem compromissos hoje'}
        onRefresh={onRefresh}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  carregando: {paddingHorizontal: 10, paddingBottom: 20},
  vazio: {margin: 10, paddingBottom: 10, alignItems: 'center', elevation: 3},
  topo: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'center',
    padding: 10,
    marginBottom: 10,
    borderBottomWidth: 1,
    borderBottomColor: Colors.silverSand,
  },
});
