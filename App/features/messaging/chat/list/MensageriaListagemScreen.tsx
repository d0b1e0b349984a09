/*
 * Shows the conversation list with its filters, and the form for a new conversation as the detail
 * of the same screen. The state hook supplies the rows and handlers; `SharedList` gets them as
 * `carga`, and the filters stand in its header. Scroll movements go back to the hook, which uses
 * them to limit how many pages are loaded.
 */
import {Platform, StyleSheet, View} from 'react-native';
import {FAB} from 'react-native-paper';

import {SemConteudoComponentRefresh} from '@/shared/lists/SemConteudoComponentRefresh';
import {SharedActivityIndicatorComponent} from '@/shared/lists/SharedActivityIndicatorComponent';
import {SharedList} from '@/shared/lists/SharedList';
import {SharedListagemPlaceHolderComponent} from '@/shared/lists/SharedListagemPlaceHolderComponent';
import {SharedMestreDetalheComponent} from '@/shared/lists/SharedMestreDetalheComponent';
import {Colors} from '@/theme/Colors';
import {MensageriaNovaConversaComponent} from '../newConversation/MensageriaNovaConversaComponent';
import {ConversaItemComponent} from './ConversaItemComponent';
import {FiltrosMensageria} from './FiltrosMensageria';
import {useMensageriaListagemScreenState} from './useMensageriaListagemScreenState';

export default function MensageriaListagemScreen() {
  // `hasFailed` is taken separately because `carga.hasFailed` stays false. A failed first load
  // therefore appears as the text of the empty list, below filters that remain usable.
  const {carga, hasFailed, mestreDetalheRef, onMovimentoDaLista, ...estado} =
    useMensageriaListagemScreenState();
  // One ref serves both directions: the round button shows the detail through it, and `onVoltar`
  // returns to the list. The footer's spinner needs visible rows, as `carga.data` holds the
  // filtered ones. The web gets `onScroll` in place of `onScrollBeginDrag`; without either, the
  // mark for a requested page would stay set and a waiting page would not load.
  return (
    <SharedMestreDetalheComponent
      ref={mestreDetalheRef}
      componenteDetalhe={MensageriaNovaConversaComponent}
      propsComponenteDetalhe={{dsLabelVoltar: 'Mensagens', onVoltar: estado.onVoltar}}>
      <SharedList
        load={carga}
        keyOf={({id}) => String(id)}
        renderRow={conversa => (
          <ConversaItemComponent conversa={conversa} onPress={() => estado.onMensagemClick(conversa)} />
        )}
        header={<FiltrosMensageria {...estado} />}
        footer={
          <View style={styles.rodape}>
            {carga.flFetching && Boolean(carga.data?.length) && <SharedActivityIndicatorComponent />}
          </View>
        }
        placeholder={<SharedListagemPlaceHolderComponent qtItens={5} />}
        empty={
          <SemConteudoComponentRefresh
            texto={
              hasFailed
                ? 'Não foi possível carregar as mensagens.'
                : 'Não há mensagens a serem exibidas no momento'
            }
            textButton={estado.dsFiltro.length >= 3 ? 'Limpar filtros e tentar novamente' : 'Recarregar'}
            onRefresh={estado.limparErecarregarLista}
          />
        }
        onEndReachedThreshold={0.05}
        // In a browser the list doesn't report the beginning of a scroll movement.
        {...(Platform.OS === 'web'
          ? {onScroll: onMovimentoDaLista}
          : {onScrollBeginDrag: onMovimentoDaLista})}
      />
      <FAB
        icon="chat"
        color={Colors.white}
        accessibilityLabel="Nova conversa"
        onPress={estado.onIniciarConversaPress}
        style={styles.novaConversa}
      />
    </SharedMestreDetalheComponent>
  );
}

/**
 * The round button takes up 16 + 56 = 72 points from the bottom, which the footer's 80 cover. Its
 * radius of 28 is half its height.
 */
const styles = StyleSheet.create({
  // Otherwise the button for a new conversation would cover a part of the last row at the end of a long list.
  rodape: {minHeight: 80},
  novaConversa: {
    position: 'absolute',
    right: 16,
    bottom: 16,
    borderRadius: 28,
    backgroundColor: Colors.cello,
  },
});
