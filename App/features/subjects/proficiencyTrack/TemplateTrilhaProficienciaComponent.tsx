/*
 * Puts the screen of the proficiency track together around one state object, shared through the
 * context. The header stays in place while the part below it changes from a placeholder to the
 * topics or a failure text. The two sheets lie outside the frame but inside the provider, so their
 * contents can read the same state, and they are reached through the refs it holds.
 */
import {StyleSheet, View} from 'react-native';

import {SharedListagemPlaceHolderComponent} from '@/shared/lists/SharedListagemPlaceHolderComponent';
import {LoadedContent} from '@/shared/screens/LoadedContent';
import {ScreenFrame} from '@/shared/screens/ScreenFrame';
import {SharedBottomSheetComponent} from '@/shared/sheets/SharedBottomSheetComponent';
import {CabecalhoDaTrilha} from './CabecalhoDaTrilha';
import {TrilhaProficienciaDetalheComponent} from './contents/TrilhaProficienciaDetalheComponent';
import {TrilhaProficienciaFeedbackComponent} from './contents/TrilhaProficienciaFeedbackComponent';
import {FALHA_DA_TRILHA} from './textosDaTrilha';
import {TopicoDaTrilha} from './TopicoDaTrilha';
import {topicosDaTrilha} from './topicosDaTrilha';
import {TrilhaProficienciaContext} from './TrilhaProficienciaContext';
import {useTrilhaProficienciaState} from './useTrilhaProficienciaState';

export default function TemplateTrilhaProficienciaComponent() {
  // Called once, here. Components below must read the context, as a second call would create
  // separate state.
  const trilha = useTrilhaProficienciaState();
  const {carga, detalhesRef, feedbackRef} = trilha;
  // Topics have their position as key, so what an accordion remembers belongs to the position and
  // not to the topic if their order changes.
  return (
    <TrilhaProficienciaContext value={trilha}>
      <ScreenFrame loads={[carga]}>
        <CabecalhoDaTrilha />
        {carga.flFetching ? (
          <SharedListagemPlaceHolderComponent qtItens={5} />
        ) : (
          <LoadedContent load={carga} defaultFailureText={FALHA_DA_TRILHA}>
            {curso => (
              <View style={styles.topicos}>
                {topicosDaTrilha(curso).map((mostrado, posicao) => (
                  <TopicoDaTrilha key={posicao} {...mostrado} />
                ))}
              </View>
            )}
          </LoadedContent>
        )}
      </ScreenFrame>
      <SharedBottomSheetComponent ref={detalhesRef} component={TrilhaProficienciaDetalheComponent} />
      <SharedBottomSheetComponent ref={feedbackRef} component={TrilhaProficienciaFeedbackComponent} />
    </TrilhaProficienciaContext>
  );
}

const styles = StyleSheet.create({topicos: {gap: 5}});
