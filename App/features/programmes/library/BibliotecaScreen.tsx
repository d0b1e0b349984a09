import {SemConteudoComponentRefresh} from '../../../shared/lists/SemConteudoComponentRefresh';
import {SharedContainerListagemComponent} from '../../../shared/lists/SharedContainerListagemComponent';
import {SharedLista} from '../../../shared/lists/SharedLista';
import {SharedListagemPlaceHolderComponent} from '../../../shared/lists/SharedListagemPlaceHolderComponent';
import {SharedTextoSpanComponent} from '../../../shared/texts/SharedTextoSpanComponent';
import {SharedTituloTelaComponent} from '../../../shared/texts/SharedTituloTelaComponent';
import {useBibiliotecaScreenState} from './useBibiliotecaScreenState';

/** The list of the university's own libraries and those of its partners. */
export default function BibliotecaScreen() {
  const {bibliotecas, ocupados, onAbrirBiblioteca} = useBibiliotecaScreenState();
  return (
    <SharedLista
      carga={bibliotecas}
      chave={({key}) => key}
      carregando={<SharedListagemPlaceHolderComponent qtItens={3} />}
      cabecalho={
        <SharedTituloTelaComponent
          dsTitulo="Bibliotecas"
          dsSubtitulo="Para complementar sua formação, você tem acesso a inúmeros exemplares das bibliotecas virtuais e da sede."
        />
      }
      vazio={
        <SemConteudoComponentRefresh
          texto="Não há bibliotecas disponíveis no momento"
          onRefresh={() => void bibliotecas.fetch()}
        />
      }
      linha={biblioteca => (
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
