/*
 * Shows the documents that a student can have issued, one card each, under a fixed title. State
 * and actions come from useDeclaracoesState: a card reports a chosen option through escolher and
 * starts the download through emitir, both tied to its documentoId. Placeholders replace the cards
 * while certificados is fetching. LoadFailure sits outside that condition and gets the same load,
 * so after a failed request the cards that don't depend on it still appear.
 */
import {SharedListagemPlaceHolderComponent} from '@/shared/lists/SharedListagemPlaceHolderComponent';
import {LoadFailure} from '@/shared/screens/LoadFailure';
import {ScreenFrame} from '@/shared/screens/ScreenFrame';
import {SharedTituloTelaComponent} from '@/shared/texts/SharedTituloTelaComponent';
import {CartaoDeclaracao} from './CartaoDeclaracao';
import {useDeclaracoesState} from './useDeclaracoesState';

export default function DeclaracoesScreen() {
  // An entry of selecionadas stays undefined until the student picks an option for that document.
  const {lista, certificados, selecionadas, escolher, ocupados, emitir} = useDeclaracoesState();
  return (
    <ScreenFrame>
      <SharedTituloTelaComponent
        dsTitulo="Emissão de Declarações"
        dsSubtitulo="Nesta página você pode imprimir a declaração de matrícula entre outros documentos."
      />
      {certificados.flFetching ? (
        <SharedListagemPlaceHolderComponent qtItens={5} />
      ) : (
        lista.map(declaracao => (
          <CartaoDeclaracao
            key={declaracao.documentoId}
            declaracao={declaracao}
            selecionada={selecionadas[declaracao.documentoId]}
            onEscolher={opcao => escolher(declaracao.documentoId, opcao)}
            flEmitindo={ocupados.has(declaracao.documentoId)}
            onEmitir={() => void emitir(declaracao)}
          />
        ))
      )}
      <LoadFailure load={certificados} />
    </ScreenFrame>
  );
}
