/*
 * Lists the evaluation questionnaires and opens one of them within the same sheet. The list is the
 * master part of `SharedMestreDetalheComponent`; a press hands the questionnaire to
 * `exibirDetalhe` through the ref, and the detail then loads its own items. `onVoltar` uses the
 * same ref to return to the list.
 */
import {useRef} from 'react';
import {StyleSheet, View} from 'react-native';

import {useLoad} from '@/core/hooks/useLoad';
import {SharedContainerListagemComponent} from '@/shared/lists/SharedContainerListagemComponent';
import {
  SharedMestreDetalheComponent,
  type SharedMestreDetalheHandle,
} from '@/shared/lists/SharedMestreDetalheComponent';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {SharedTituloTelaComponent} from '@/shared/texts/SharedTituloTelaComponent';
import {Metrics} from '@/theme/Metrics';
import type {PropsDaFolha} from '../sheet/propsDaFolha';
import {useEstagioService} from '../useEstagioService';
import {ConteudoComRecarga} from './ConteudoComRecarga';
import {
  type DetalheProps,
  DetalheQuestionarioAvaliativoComponent,
} from './DetalheQuestionarioAvaliativoComponent';

/**
 * `flEstagioObrigatorio` isn't read here, because the menu offers this entry for mandatory
 * internships only.
 */
export function QuestionarioAvaliativoComponent({estagio}: PropsDaFolha) {
  const {buscarListaQuestionariosAvaliativos} = useEstagioService();
  // The request goes in directly, as the list isn't asked for by contract: `estagio` matters only
  // to the detail.
  const questionarios = useLoad(buscarListaQuestionariosAvaliativos);
  // Null until the component is mounted, hence the optional calls in the handlers.
  const mestreDetalhe = useRef<SharedMestreDetalheHandle<DetalheProps>>(null);
  return (
    <View style={styles.folha}>
      <SharedMestreDetalheComponent
        ref={mestreDetalhe}
        componenteDetalhe={DetalheQuestionarioAvaliativoComponent}
        propsComponenteDetalhe={{estagio, onVoltar: () => mestreDetalhe.current?.exibirMestre()}}>
        <SharedTituloTelaComponent
          dsTitulo="Questionário Avaliativo"
          dsSubtitulo="Selecione um questionário para verificar sua avaliação"
        />
        <ConteudoComRecarga carga={questionarios} vazio="Sem questionário avaliativo no momento.">
          {lista =>
            lista.map(questionario => (
              <SharedContainerListagemComponent
                key={questionario.idEstagioQuestAvaliacao}
                onPress={() => mestreDetalhe.current?.exibirDetalhe({questionario})}>
                <SharedTextoSpanComponent>{questionario.nmQuestAvaliacao}</SharedTextoSpanComponent>
              </SharedContainerListagemComponent>
            ))
          }
        </ConteudoComRecarga>
      </SharedMestreDetalheComponent>
    </View>
  );
}

const styles = StyleSheet.create({folha: {padding: Metrics.doubleBaseMargin}});
