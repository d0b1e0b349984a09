/*
 * Shows the levelling exercises that belong to the current subject and opens the chosen one in a
 * web view in place of the list. The subject's description selects the exercises. A ref to the
 * master-detail component moves between both views: a press on a row shows the detail with that
 * row's path, and going back from the web view shows the list again.
 */
import {useRef} from 'react';
import {StyleSheet, View} from 'react-native';

import {screenEvents} from '@/core/log/screenEvents';
import {SemConteudoComponent} from '@/shared/lists/SemConteudoComponent';
import {SharedContainerListagemComponent} from '@/shared/lists/SharedContainerListagemComponent';
import {
  SharedMestreDetalheComponent,
  type SharedMestreDetalheHandle,
} from '@/shared/lists/SharedMestreDetalheComponent';
import {SharedBottomSheetTitleComponent} from '@/shared/sheets/SharedBottomSheetTitleComponent';
import {SharedSeparatorComponent} from '@/shared/texts/SharedSeparatorComponent';
import {SharedTextoBody1Component} from '@/shared/texts/SharedTextoBody1Component';
import {SharedTextoCaptionComponent} from '@/shared/texts/SharedTextoCaptionComponent';
import {SharedWebViewComponent} from '@/shared/web/SharedWebViewComponent';
import {Colors} from '@/theme/Colors';
import {useDisciplina} from '../public/DisciplinaContext';
import {nivelamentosDe} from './nivelamentos';

const {useLogOpening} = screenEvents('AvaliacaoFormativaScreen');

export default function AvaliacaoFormativaComponent() {
  // The handle is null until the master-detail component is mounted, so the callbacks read it at
  // the moment of the press and not while rendering. Its type fixes what a row has to hand over:
  // the address for the web view.
  const mestre = useRef<SharedMestreDetalheHandle<{dsUrl: string}>>(null);
  useLogOpening();
  const itens = nivelamentosDe(useDisciplina().dsDisciplina);
  // This early return has to stay below the hooks above, because React needs the same hooks in the
  // same order on each render. A subject without a description also ends here, since it yields an
  // empty list.
  if (!itens.length) {
    return (
      <View style={styles.vazio}>
        <SemConteudoComponent texto="Não há nivelamento para esta disciplina." />
      </View>
    );
  }
  return (
    <View style={styles.conteudo}>
      <SharedMestreDetalheComponent
        ref={mestre}
        componenteDetalhe={SharedWebViewComponent}
        propsComponenteDetalhe={{nestedScrollEnabled: true, onVoltar: () => mestre.current?.exibirMestre()}}>
        <SharedBottomSheetTitleComponent>Avaliação Formativa</SharedBottomSheetTitleComponent>
        {itens.map(({id, titulo, descricao, path}) => (
          <SharedContainerListagemComponent
            key={id}
            borderColor={Colors.aliceBlue}
            onPress={() => mestre.current?.exibirDetalhe({dsUrl: path})}>
            <SharedTextoBody1Component>{titulo}</SharedTextoBody1Component>
            <SharedTextoCaptionComponent>{descricao}</SharedTextoCaptionComponent>
            <SharedSeparatorComponent marginVertical={5} />
          </SharedContainerListagemComponent>
        ))}
      </SharedMestreDetalheComponent>
    </View>
  );
}

const styles = StyleSheet.create({
  conteudo: {marginHorizontal: 10, paddingBottom: 20},
  vazio: {paddingTop: 10},
});
