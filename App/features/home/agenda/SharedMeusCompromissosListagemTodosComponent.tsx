/*
 * Lays out one card per appointment, in the order received, and closes the surrounding sheet when
 * a card is pressed. Sorting is left to the caller. Keys are positions because every field of an
 * appointment is optional, so none can identify it.
 */
import {StyleSheet, View} from 'react-native';

import type {BottomSheetContentProps} from '@/shared/sheets/SharedBottomSheetComponent';
import type {Compromisso} from './compromisso';
import {SharedMeusCompromissosItemComponent} from './SharedMeusCompromissosItemComponent';

interface Props extends Pick<BottomSheetContentProps, 'rbSheetRef'> {
  itens: readonly Compromisso[];
}

export function SharedMeusCompromissosListagemTodosComponent({itens, rbSheetRef}: Props) {
  return (
    <View style={styles.lista}>
      {itens.map((item, posicao) => (
        <SharedMeusCompromissosItemComponent
          key={posicao}
          item={item}
          onItemClick={() => rbSheetRef.current?.close()}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({lista: {paddingHorizontal: 10, paddingBottom: 10}});
