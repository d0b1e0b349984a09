import type {ReactNode} from 'react';
import {StyleSheet} from 'react-native';

import {juntar} from '../../../core/texts/juntar';
import {SharedContainerListagemComponent} from '../../../shared/lists/SharedContainerListagemComponent';
import {SharedListagemPlaceHolderComponent} from '../../../shared/lists/SharedListagemPlaceHolderComponent';
import {FalhaDaCarga} from '../../../shared/screens/FalhaDaCarga';
import {Tela} from '../../../shared/screens/Tela';
import {SharedSeparatorComponent} from '../../../shared/texts/SharedSeparatorComponent';
import {SharedTextoBody1Component} from '../../../shared/texts/SharedTextoBody1Component';
import {SharedTextoCaptionComponent} from '../../../shared/texts/SharedTextoCaptionComponent';
import {
  type AtividadeAvaliativa,
  AtividadesAvaliativasService,
} from '../../exams/public/AtividadesAvaliativasService';
import {useConhecaEadQuestionarioState} from './useConhecaEadQuestionarioState';

interface Props {
  cdShortname: string;
  /** The content above the activities. It scrolls with them. */
  children: ReactNode;
}

/** Shows the activities of a subject below other content. */
export const ConhecaEadQuestionarioComponent = (props: Props) => (
  <Tela style={styles.lista}>
    <Atividades {...props} />
  </Tela>
);

function Atividades({cdShortname, children}: Props) {
  const {atividades, onQuestionarioPress} = useConhecaEadQuestionarioState(cdShortname);
  if (atividades.flFetching) return <SharedListagemPlaceHolderComponent qtItens={2} />;
  if (atividades.flFalhou)
    return (
      <FalhaDaCarga
        carga={atividades}
        textoFalha="Não foi possível carregar as atividades, tente novamente."
      />
    );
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

function CartaoDeAtividade({atividade, onPress}: {atividade: AtividadeAvaliativa; onPress: () => void}) {
  const {legenda, dsStatus, feedback, infoPrazo} = atividade;
  return (
    <SharedContainerListagemComponent
      flExibirIconeTouch
      borderColor={AtividadesAvaliativasService.aspecto(atividade)?.backgroundColor}
      onPress={onPress}>
      <SharedTextoBody1Component>{legenda}</SharedTextoBody1Component>
      <SharedTextoCaptionComponent>
        {juntar(' - ', dsStatus, feedback ? 'Feedback disponível!' : undefined)}
      </SharedTextoCaptionComponent>
      <SharedSeparatorComponent marginVertical={5} borderBottomWidth={StyleSheet.hairlineWidth} />
      <SharedTextoCaptionComponent>{infoPrazo}</SharedTextoCaptionComponent>
    </SharedContainerListagemComponent>
  );
}

const styles = StyleSheet.create({lista: {paddingHorizontal: 6, paddingBottom: 14}});
