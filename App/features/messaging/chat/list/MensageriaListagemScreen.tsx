import {Platform, StyleSheet, View} from 'react-native';

import {SemConteudoComponentRefresh} from '../../../../shared/lists/SemConteudoComponentRefresh';
import {SharedActivityIndicatorComponent} from '../../../../shared/lists/SharedActivityIndicatorComponent';
import {SharedLista} from '../../../../shared/lists/SharedLista';
import {SharedListagemPlaceHolderComponent} from '../../../../shared/lists/SharedListagemPlaceHolderComponent';
import {ConversaItemComponent} from './ConversaItemComponent';
import {FiltrosMensageria} from './FiltrosMensageria';
import {useMensageriaListagemScreenState} from './useMensageriaListagemScreenState';

/** The student's conversations with mediators. */
export default function MensageriaListagemScreen() {
  const {carga, flFalhou, onMovimentoDaLista, ...estado} = useMensageriaListagemScreenState();
  return (
    <SharedLista
      carga={carga}
      chave={({id}) => String(id)}
      linha={conversa => (
        <ConversaItemComponent conversa={conversa} onPress={() => estado.onMensagemClick(conversa)} />
      )}
      cabecalho={<FiltrosMensageria {...estado} />}
      rodape={
        <View style={styles.rodape}>
          {carga.flFetching && Boolean(carga.data?.length) && <SharedActivityIndicatorComponent />}
        </View>
      }
      carregando={<SharedListagemPlaceHolderComponent qtItens={5} />}
      vazio={
        <SemConteudoComponentRefresh
          texto={
            flFalhou
              ? 'Não foi possível carregar as mensagens.'
              : 'Não há mensagens a serem exibidas no momento'
          }
          textButton={estado.dsFiltro.length >= 3 ? 'Limpar filtros e tentar novamente' : 'Recarregar'}
          onRefresh={estado.limparErecarregarLista}
        />
      }
      onEndReachedThreshold={0.05}
      // The browser doesn't tell when a movement begins.
      {...(Platform.OS === 'web' ? {onScroll: onMovimentoDaLista} : {onScrollBeginDrag: onMovimentoDaLista})}
    />
  );
}

const styles = StyleSheet.create({
  rodape: {minHeight: 80},
});
