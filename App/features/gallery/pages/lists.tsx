/*
 * Shows the list building blocks side by side: cards, a snapping row of cards, a master and detail
 * pair, empty states, spinners and loading placeholders. ListsPage only lays out the sections.
 * Whatever needs state or a ref sits in a small component of its own, so a tap on a card or a
 * toggle renders that section again and not the whole page.
 */
import {useRef, useState} from 'react';
import {View} from 'react-native';

import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {SemConteudoComponent} from '@/shared/lists/SemConteudoComponent';
import {SemConteudoComponentRefresh} from '@/shared/lists/SemConteudoComponentRefresh';
import {Shared3BlocosPlaceHolderComponent} from '@/shared/lists/Shared3BlocosPlaceHolderComponent';
import {SharedActivityIndicatorComponent} from '@/shared/lists/SharedActivityIndicatorComponent';
import {SharedCirculoPlaceHolderComponent} from '@/shared/lists/SharedCirculoPlaceHolderComponent';
import {SharedContainerListagemComponent} from '@/shared/lists/SharedContainerListagemComponent';
import {SharedContainerPlaceHolderComponent} from '@/shared/lists/SharedContainerPlaceHolderComponent';
import {SharedDuasColunasPlaceHolderComponent} from '@/shared/lists/SharedDuasColunasPlaceHolderComponent';
import {SharedFormularioPlaceholderComponent} from '@/shared/lists/SharedFormularioPlaceholderComponent';
import {SharedListagemPlaceHolderComponent} from '@/shared/lists/SharedListagemPlaceHolderComponent';
import {
  SharedMestreDetalheComponent,
  type SharedMestreDetalheHandle,
} from '@/shared/lists/SharedMestreDetalheComponent';
import {SharedRenderizarInputOuLoadingComponent} from '@/shared/lists/SharedRenderizarInputOuLoadingComponent';
import {SharedRetanguloPlaceHolderComponent} from '@/shared/lists/SharedRetanguloPlaceHolderComponent';
import {SharedTextoIntroPlaceHolderComponent} from '@/shared/lists/SharedTextoIntroPlaceHolderComponent';
import {SharedTextoLinhaUnicaPlaceHolderComponent} from '@/shared/lists/SharedTextoLinhaUnicaPlaceHolderComponent';
import {SharedTituloDescricaoColunaPlaceHolderComponent} from '@/shared/lists/SharedTituloDescricaoColunaPlaceHolderComponent';
import {SnapList} from '@/shared/lists/SnapList';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {Colors} from '@/theme/Colors';
import {Exemplo} from '../Exemplo';
import {Pagina} from '../Pagina';

/**
 * A short local name for the same component; it adds no wrapper and no props.
 */
const Texto = SharedTextoSpanComponent;

/**
 * The names in the snapping row act as their own keys through keyOf, so they have to be distinct.
 * Cartoes, MestreDetalhe and Placeholders can be used here before they appear because function
 * declarations are hoisted.
 */
export default function ListsPage() {
  return (
    <Pagina>
      <Cartoes />
      <Exemplo titulo="Cartões lado a lado">
        <SnapList
          items={['Primeiro', 'Segundo', 'Terceiro', 'Quarto']}
          keyOf={nome => nome}
          cardWidth={240}
          gap={16}
          firstIndex={1}
          card={nome => (
            <SharedContainerListagemComponent>
              <Texto>{nome}</Texto>
            </SharedContainerListagemComponent>
          )}
        />
      </Exemplo>
      <Exemplo titulo="Mestre e detalhe">
        <MestreDetalhe />
      </Exemplo>
      <Exemplo titulo="Sem conteúdo">
        <SemConteudoComponent />
        <SemConteudoComponent texto="Nenhuma cobrança encontrada" icon="cash-remove" />
        <SemConteudoComponent texto="Sem ícone" exibirIcone={false} />
        <SemConteudoComponentRefresh texto="Não foi possível carregar as notas" />
      </Exemplo>
      <Exemplo titulo="Carregando">
        <SharedActivityIndicatorComponent />
        <SharedActivityIndicatorComponent size="large" color={Colors.amber} />
      </Exemplo>
      <Placeholders />
    </Pagina>
  );
}

/**
 * Varies one card property at a time: touch, bar colour, full border, no outline, busy, and not
 * touchable. The first card and the busy one share the tocar handler, so a press that gets through
 * on the busy card would show up in the first card's count.
 */
function Cartoes() {
  const [toques, setToques] = useState(0);
  // The updater form counts from the latest state, so two quick taps handled before a render still
  // add 2; toques + 1 would add only 1.
  const tocar = () => setToques(count => count + 1);
  return (
    <Exemplo titulo="Cartões de lista">
      <SharedContainerListagemComponent onPress={tocar}>
        <Texto>{`Toque neste cartão (${toques})`}</Texto>
      </SharedContainerListagemComponent>
      <SharedContainerListagemComponent borderColor={Colors.green}>
        <Texto>Barra de situação</Texto>
        <Texto>
          Com uma segunda linha que é longa o bastante para ocupar mais do que a largura do telefone
        </Texto>
      </SharedContainerListagemComponent>
      <SharedContainerListagemComponent borderColor={Colors.carnation} flAllBorder borderWidth={3}>
        <Texto>Borda inteira</Texto>
      </SharedContainerListagemComponent>
      <SharedContainerListagemComponent flContainerBorder={false} borderColor={Colors.amber}>
        <Texto>Sem contorno, só a barra</Texto>
      </SharedContainerListagemComponent>
      <SharedContainerListagemComponent onPress={tocar} flExibirIconeTouch isFetching>
        <Texto>Ocupado</Texto>
      </SharedContainerListagemComponent>
      <SharedContainerListagemComponent flTouchable={false}>
        <Texto>Simples, sem fundo</Texto>
      </SharedContainerListagemComponent>
    </Exemplo>
  );
}

/**
 * Drives the pair through its ref instead of through state. Pressing the card calls exibirDetalhe
 * with {nome: 'Cálculo I'}, the detail then reads 'Detalhe de Cálculo I', and onVoltar calls
 * exibirMestre to return to the card.
 */
function MestreDetalhe() {
  // The type argument is the shape of the data handed to the detail, so it must agree with the
  // props of Detalhe. The ref is null until the component mounts, hence the ?. in both handlers,
  // which read it at the time of the press.
  const ref = useRef<SharedMestreDetalheHandle<{nome: string}>>(null);
  return (
    <SharedMestreDetalheComponent
      ref={ref}
      componenteDetalhe={Detalhe}
      propsComponenteDetalhe={{onVoltar: () => ref.current?.exibirMestre()}}>
      <SharedContainerListagemComponent onPress={() => ref.current?.exibirDetalhe({nome: 'Cálculo I'})}>
        <Texto>Abrir Cálculo I</Texto>
      </SharedContainerListagemComponent>
    </SharedMestreDetalheComponent>
  );
}

/**
 * A const is not hoisted like the functions around it, yet MestreDetalhe may refer to it above,
 * because that component runs only after the whole module has been evaluated. Defining it outside
 * MestreDetalhe also keeps its identity, so a render does not remount the detail.
 */
const Detalhe = ({nome}: {nome: string}) => <Texto>{`Detalhe de ${nome}`}</Texto>;

/**
 * Shows each loading placeholder with small counts and sizes. The form placeholder sits in a View
 * of fixed height, 490, which bounds the space it gets within the page.
 */
function Placeholders() {
  // Starts true, so the waiting form of the field appears first. The button flips it, swapping
  // between waiting and 'Campo pronto' as often as wanted, with no real request involved.
  const [flFetching, setFetching] = useState(true);
  return (
    <>
      <Exemplo titulo="Lista">
        <SharedListagemPlaceHolderComponent qtItens={2} />
      </Exemplo>
      <Exemplo titulo="Introdução">
        <SharedTextoIntroPlaceHolderComponent />
      </Exemplo>
      <Exemplo titulo="Título e descrição, linha única">
        <SharedTituloDescricaoColunaPlaceHolderComponent qtItens={2} />
        <SharedTextoLinhaUnicaPlaceHolderComponent />
      </Exemplo>
      <Exemplo titulo="Duas colunas, três blocos">
        <SharedDuasColunasPlaceHolderComponent />
        <Shared3BlocosPlaceHolderComponent height={80} />
      </Exemplo>
      <Exemplo titulo="Bloco, retângulos, círculos">
        <SharedContainerPlaceHolderComponent height={60} borderRadius={10} />
        <SharedRetanguloPlaceHolderComponent qtItens={2} />
        <SharedCirculoPlaceHolderComponent qtCirculos={4} size={60} />
      </Exemplo>
      <Exemplo titulo="Campo que espera pelas opções">
        <SharedRenderizarInputOuLoadingComponent flFetching={flFetching}>
          <Texto>Campo pronto</Texto>
        </SharedRenderizarInputOuLoadingComponent>
        <SharedButtonComponent mode="text" onPress={() => setFetching(!flFetching)}>
          Alternar
        </SharedButtonComponent>
      </Exemplo>
      <Exemplo titulo="Formulário">
        <View style={{height: 490}}>
          <SharedFormularioPlaceholderComponent />
        </View>
      </Exemplo>
    </>
  );
}
