/*
 * Loads the activities of one short name and shows a placeholder, a failure, or the children
 * followed by one card per activity. Pressing a card hands its activity to the state hook, which
 * opens it.
 */
import type {ReactNode} from 'react';
import {StyleSheet} from 'react-native';

import {joinPresent} from '@/core/texts/joinPresent';
import {
  type AtividadeAvaliativa,
  AtividadesAvaliativasService,
} from '@/features/exams/public/AtividadesAvaliativasService';
import {SharedContainerListagemComponent} from '@/shared/lists/SharedContainerListagemComponent';
import {SharedListagemPlaceHolderComponent} from '@/shared/lists/SharedListagemPlaceHolderComponent';
import {LoadFailure} from '@/shared/screens/LoadFailure';
import {ScreenFrame} from '@/shared/screens/ScreenFrame';
import {SharedSeparatorComponent} from '@/shared/texts/SharedSeparatorComponent';
import {SharedTextoBody1Component} from '@/shared/texts/SharedTextoBody1Component';
import {SharedTextoCaptionComponent} from '@/shared/texts/SharedTextoCaptionComponent';
import {useConhecaEadQuestionarioState} from './useConhecaEadQuestionarioState';

interface Props {
  cdShortname: string;
  children: ReactNode;
}

/**
 * The frame stays outside Atividades, so it keeps standing while placeholder, failure and list
 * take turns inside it.
 */
export const ConhecaEadQuestionarioComponent = (props: Props) => (
  <ScreenFrame style={styles.lista}>
    <Atividades {...props} />
  </ScreenFrame>
);

function Atividades({cdShortname, children}: Props) {
  const {atividades, onQuestionarioPress} = useConhecaEadQuestionarioState(cdShortname);
  // The placeholder replaces the children too, so a web view among them is unmounted and has to
  // load again after such a load.
  if (atividades.flFetching) return <SharedListagemPlaceHolderComponent qtItens={2} />;
  // The children are left out here as well: without the activities, nothing but the failure is
  // shown.
  if (atividades.hasFailed)
    return (
      <LoadFailure
        load={atividades}
        defaultFailureText="Não foi possível carregar as atividades, tente novamente."
      />
    );
  // When data is missing or empty, only the children appear. idQuestionario serves as the key, so
  // it must be unique within the list.
  return (
    <>
      {children}
      {atividades.data?.map(atividade => (
        <CartaoDeAtividade
          key={atividade.idQuestionario}
          atividade={atividade}
          onPress={() => onQuestionarioPress(atividade)}
        />
      ))}
    </>
  );
}

/**
 * The border takes the background colour that aspecto gives for the activity, or stays undefined
 * when it gives nothing. Without feedback, joinPresent gets undefined as its last part.
 */
function CartaoDeAtividade({atividade, onPress}: {atividade: AtividadeAvaliativa; onPress: () => void}) {
  const {legenda, dsStatus, feedback, infoPrazo} = atividade;
  return (
    <SharedContainerListagemComponent
      flExibirIconeTouch
      borderColor={AtividadesAvaliativasService.aspecto(atividade)?.backgroundColor}
      onPress={onPress}>
      <SharedTextoBody1Component>{legenda}</SharedTextoBody1Component>
      <SharedTextoCaptionComponent>
        {joinPresent(' - ', dsStatus, feedback ? 'Feedback disponível!' : undefined)}
      </SharedTextoCaptionComponent>
      <SharedSeparatorComponent marginVertical={5} borderBottomWidth={StyleSheet.hairlineWidth} />
      <SharedTextoCaptionComponent>{infoPrazo}</SharedTextoCaptionComponent>
    </SharedContainerListagemComponent>
  );
}

const styles = StyleSheet.create({lista: {paddingHorizontal: 6, paddingBottom: 14}});
