/*
 * Lists the structured classes of one `numBimestre` and shows the details of a pressed class in
 * place of the list. The state hook supplies the rows and, as a separate load, their total.
 * Placeholder, failure and empty list are handled by `LoadedContent`, while the total's failure
 * and the button for more rows appear only below existing rows.
 */
import {useRef} from 'react';
import {StyleSheet, View} from 'react-native';

import type {AulaEstruturada} from '@/api/main/lyceum/planoEnsinoTypes';
import {screenEvents} from '@/core/log/screenEvents';
import {SemConteudoComponentRefresh} from '@/shared/lists/SemConteudoComponentRefresh';
import {SharedContainerListagemComponent} from '@/shared/lists/SharedContainerListagemComponent';
import {SharedListagemPlaceHolderComponent} from '@/shared/lists/SharedListagemPlaceHolderComponent';
import {
  SharedMestreDetalheComponent,
  type SharedMestreDetalheHandle,
} from '@/shared/lists/SharedMestreDetalheComponent';
import {LoadedContent} from '@/shared/screens/LoadedContent';
import {LoadFailure} from '@/shared/screens/LoadFailure';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import type {ConteudoAtividadeProps} from '../menu/ItemMenuAtividades';
import {useDisciplina} from '../public/DisciplinaContext';
import {AulaEstruturadaDetalheComponent} from './AulaEstruturadaDetalheComponent';
import {textosDaAula} from './textosDaAula';
import {useAulaEstruturadaComponentState} from './useAulaEstruturadaComponentState';
import {VerMais} from './VerMais';

const {useLogOpening} = screenEvents('AulaEstruturadaComponent');

/**
 * Everything from the menu's contract is optional here, and the component reads only
 * `numBimestre`.
 */
interface Props extends Partial<ConteudoAtividadeProps> {
  numBimestre?: number;
}

export default function AulaEstruturadaComponent({numBimestre = 1}: Props) {
  // Switches between list and detail: a row calls `exibirDetalhe` with its `idPeConteudo`, and
  // `onVoltar` calls `exibirMestre`. `current` is null until the shared component has mounted,
  // hence the `?.` in the handlers.
  const mestre = useRef<SharedMestreDetalheHandle<Pick<AulaEstruturada, 'idPeConteudo'>>>(null);
  // The two loads can fail independently. With five rows loaded and a failed total, the rows stay
  // and the failure appears beneath them. With no rows, neither that failure nor the button is
  // rendered, leaving the message to `LoadedContent`.
  const {carga, quantidade, possuiMaisRegistros} = useAulaEstruturadaComponentState(numBimestre);
  // Logging `numBimestre` as the content keeps openings of different lists apart, and the short
  // name comes from the context because no prop carries it.
  useLogOpening({conteudo: numBimestre, shortname: useDisciplina().cdShortname});

  return (
    <View style={styles.conteudo}>
      <SharedMestreDetalheComponent
        ref={mestre}
        componenteDetalhe={AulaEstruturadaDetalheComponent}
        propsComponenteDetalhe={{onVoltar: () => mestre.current?.exibirMestre()}}>
        <LoadedContent
          load={carga}
          placeholder={<SharedListagemPlaceHolderComponent qtItens={5} />}
          defaultFailureText={FALHA}
          empty={
            <SemConteudoComponentRefresh
              texto="Cadastro de conteúdo em andamento."
              onRefresh={() => void carga.fetch()}
            />
          }>
          {aulas =>
            aulas.map((aula, posicao) => (
              <LinhaAulaEstruturada
                key={posicao}
                aula={aula}
                onPress={() => mestre.current?.exibirDetalhe({idPeConteudo: aula.idPeConteudo})}
              />
            ))
          }
        </LoadedContent>
        {/* If the total couldn't be loaded, the list may be incomplete. */}
        {carga.data.length > 0 && <LoadFailure load={quantidade} defaultFailureText={FALHA} />}
        {carga.data.length > 0 && possuiMaisRegistros && (
          <VerMais
            flCarregando={carga.isFetchingMore}
            textoFalha={carga.hasFetchMoreFailed ? FALHA : undefined}
            onPress={() => void carga.fetchMore()}
          />
        )}
      </SharedMestreDetalheComponent>
    </View>
  );
}

/**
 * Shared by three cases: the first load, the total, and a further page. Declaring it below the
 * component works because it is read only during rendering, after the module has been evaluated.
 */
const FALHA = 'Não foi possível carregar as aulas.';

/**
 * The row leaves the choice of texts to `textosDaAula` and the opening of the detail to its
 * parent, so it needs no access to the ref.
 */
function LinhaAulaEstruturada({aula, onPress}: {aula: AulaEstruturada; onPress: () => void}) {
  const {titulo, detalhe} = textosDaAula(aula);
  return (
    <SharedContainerListagemComponent onPress={onPress}>
      <SharedTextoSpanComponent style={styles.titulo}>{titulo}</SharedTextoSpanComponent>
      <SharedTextoSpanComponent>{detalhe}</SharedTextoSpanComponent>
    </SharedContainerListagemComponent>
  );
}

const styles = StyleSheet.create({conteudo: {padding: 10}, titulo: {fontWeight: 'bold'}});
