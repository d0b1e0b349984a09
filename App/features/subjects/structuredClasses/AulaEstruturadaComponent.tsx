import {useRef} from 'react';
import {StyleSheet, View} from 'react-native';

import type {AulaEstruturada} from '../../../api/main/lyceum/planoEnsinoTypes';
import {eventosDaTela} from '../../../core/log/eventosDaTela';
import {SemConteudoComponentRefresh} from '../../../shared/lists/SemConteudoComponentRefresh';
import {SharedContainerListagemComponent} from '../../../shared/lists/SharedContainerListagemComponent';
import {SharedListagemPlaceHolderComponent} from '../../../shared/lists/SharedListagemPlaceHolderComponent';
import {
  SharedMestreDetalheComponent,
  type SharedMestreDetalheHandle,
} from '../../../shared/lists/SharedMestreDetalheComponent';
import {Conteudo} from '../../../shared/screens/Conteudo';
import {FalhaDaCarga} from '../../../shared/screens/FalhaDaCarga';
import {SharedTextoSpanComponent} from '../../../shared/texts/SharedTextoSpanComponent';
import type {ConteudoAtividadeProps} from '../menu/ItemMenuAtividades';
import {useDisciplina} from '../public/DisciplinaContext';
import {AulaEstruturadaDetalheComponent} from './AulaEstruturadaDetalheComponent';
import {textosDaAula} from './textosDaAula';
import {useAulaEstruturadaComponentState} from './useAulaEstruturadaComponentState';
import {VerMais} from './VerMais';

const {useAcessoTela} = eventosDaTela('AulaEstruturadaComponent');

interface Props extends Partial<ConteudoAtividadeProps> {
  /** 1 to 4. */
  numBimestre?: number;
}

/**
 * The classes that a teacher has planned for a bimester. If the student taps a class, its details replace the list.
 */
export default function AulaEstruturadaComponent({numBimestre = 1}: Props) {
  const mestre = useRef<SharedMestreDetalheHandle<Pick<AulaEstruturada, 'idPeConteudo'>>>(null);
  const {carga, quantidade, possuiMaisRegistros} = useAulaEstruturadaComponentState(numBimestre);
  useAcessoTela({conteudo: numBimestre, shortname: useDisciplina().cdShortname});

  return (
    <View style={styles.conteudo}>
      <SharedMestreDetalheComponent
        ref={mestre}
        componenteDetalhe={AulaEstruturadaDetalheComponent}
        propsComponenteDetalhe={{onVoltar: () => mestre.current?.exibirMestre()}}>
        <Conteudo
          carga={carga}
          carregando={<SharedListagemPlaceHolderComponent qtItens={5} />}
          textoFalha={FALHA}
          vazio={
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
        </Conteudo>
        {/* If the total number of classes could not be loaded, the student is told so, because the list may be
            incomplete. */}
        {carga.data.length > 0 && <FalhaDaCarga carga={quantidade} textoFalha={FALHA} />}
        {carga.data.length > 0 && possuiMaisRegistros && (
          <VerMais
            flCarregando={carga.flFetchingMais}
            textoFalha={carga.flFalhouMais ? FALHA : undefined}
            onPress={() => void carga.fetchMais()}
          />
        )}
      </SharedMestreDetalheComponent>
    </View>
  );
}

const FALHA = 'Não foi possível carregar as aulas.';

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
