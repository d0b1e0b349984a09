/*
 * Lists the libraries open to the student, one pressable row each. The state hook supplies the
 * load, the keys of the busy rows and the handler of a press. The same load drives the list and is
 * fetched again from the text shown when there are no libraries. A press goes back to the hook,
 * which opens the known link or first asks the server for one.
 */
import {SemConteudoComponentRefresh} from '@/shared/lists/SemConteudoComponentRefresh';
import {SharedContainerListagemComponent} from '@/shared/lists/SharedContainerListagemComponent';
import {SharedList} from '@/shared/lists/SharedList';
import {SharedListagemPlaceHolderComponent} from '@/shared/lists/SharedListagemPlaceHolderComponent';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {SharedTituloTelaComponent} from '@/shared/texts/SharedTituloTelaComponent';
import {useBibiliotecaScreenState} from './useBibiliotecaScreenState';

export default function BibliotecaScreen() {
  // ocupados holds library keys, the same ones that keyOf returns, so only the row whose link is
  // being fetched shows as busy. Libraries with a fixed dsLink are opened without being marked.
  const {bibliotecas, ocupados, onAbrirBiblioteca} = useBibiliotecaScreenState();
  return (
    <SharedList
      load={bibliotecas}
      keyOf={({key}) => key}
      placeholder={<SharedListagemPlaceHolderComponent qtItens={3} />}
      header={
        <SharedTituloTelaComponent
          dsTitulo="Bibliotecas"
          dsSubtitulo="Para complementar sua formação, você tem acesso a inúmeros exemplares das bibliotecas virtuais e da sede."
        />
      }
      empty={
        <SemConteudoComponentRefresh
          texto="Não há bibliotecas disponíveis no momento"
          onRefresh={() => void bibliotecas.fetch()}
        />
      }
      renderRow={biblioteca => (
        <SharedContainerListagemComponent
          flExibirIconeTouch
          isFetching={ocupados.has(biblioteca.key)}
          onPress={() => void onAbrirBiblioteca(biblioteca)}>
          <SharedTextoSpanComponent>{biblioteca.dsLabel}</SharedTextoSpanComponent>
        </SharedContainerListagemComponent>
      )}
    />
  );
}
