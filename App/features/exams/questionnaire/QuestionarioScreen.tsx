/*
 * Shows one questionnaire, from loading to finishing. `useQuestionarioScreenState` supplies the
 * data, the flags and the handlers; the screen chooses between a spinner, the content and a
 * message with a retry, and hands the whole state on to `Conteudo`. There the status decides
 * again: before the start just the period is shown, afterwards the header, the legend, the
 * questions and, where allowed, the button that finishes.
 */
import {StyleSheet, View} from 'react-native';

import type {Questionario} from '@/api/main/ensino/questionariosTypes';
import type {ScreenProps} from '@/core/navigation/routeTypes';
import {AlertText} from '@/shared/alerts/AlertText';
import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {SemConteudoComponentRefresh} from '@/shared/lists/SemConteudoComponentRefresh';
import {SharedActivityIndicatorComponent} from '@/shared/lists/SharedActivityIndicatorComponent';
import {readableWidth} from '@/shared/screens/readableWidth';
import {ScreenFrame} from '@/shared/screens/ScreenFrame';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {Colors} from '@/theme/Colors';
import {useTemaService} from '@/theme/useTemaService';
import {dataHora} from './dadosDoCabecalho';
import {ListaQuestoesComponent} from './ListaQuestoesComponent';
import {MultiplasTentativas} from './MultiplasTentativas';
import {QuestionarioHeaderComponent} from './QuestionarioHeaderComponent';
import {QuestionarioLegenda} from './QuestionarioLegenda';
import {flPodeFinalizar, SituacaoQuestionario} from './situacaoDoQuestionario';
import {useQuestionarioScreenState} from './useQuestionarioScreenState';

export default function QuestionarioScreen(props: ScreenProps<'QuestionarioScreen'>) {
  const {colors} = useTemaService();
  const state = useQuestionarioScreenState(props);
  const {questionario, flCarregando, carregar} = state;
  // The dialogs stand outside the frame's choice, so they are rendered in all three cases. A
  // questionnaire without `situacao` counts as not loaded, because `Conteudo` chooses by its code.
  return (
    <>
      {state.dialogs}
      <ScreenFrame
        isFullWidth
        fundo={colors.surface}
        loads={[{data: questionario, flFetching: flCarregando, hasFailed: false, fetch: carregar}]}>
        {flCarregando ? (
          <SharedActivityIndicatorComponent style={styles.carregando} />
        ) : questionario?.situacao ? (
          <Conteudo {...state} questionario={questionario} />
        ) : (
          <View style={styles.carregando}>
            <SemConteudoComponentRefresh
              texto="Não foi possível carregar o questionário"
              onRefresh={() => void carregar()}
            />
          </View>
        )}
      </ScreenFrame>
    </>
  );
}

/**
 * Derived from the hook, so that a field added there reaches `Conteudo` without being declared
 * twice.
 */
type State = ReturnType<typeof useQuestionarioScreenState>;

/**
 * `questionario` is passed once more after the spread, since the caller has just proved that it is
 * there and the type here no longer allows it to be missing.
 */
function Conteudo({questionario, ...state}: State & {questionario: Questionario}) {
  const {dataInicial, dataFinal, situacao, statusLimiteVisualizacao, dataLimiteVisualizacao} = questionario;
  // `Boolean` keeps an empty `infoPrazo` from being rendered itself as a bare string, which
  // belongs in a text component in React Native.
  const faixa = Boolean(state.infoPrazo) && (
    <View style={styles.faixa}>
      <SharedTextoSpanComponent textAlign="center" style={styles.prazo}>
        {state.infoPrazo}
      </SharedTextoSpanComponent>
    </View>
  );
  // Returns early, so neither the header nor the questions appear before the start. A missing date
  // reads '-' within the sentence.
  if (situacao?.codigo === SituacaoQuestionario.NAO_INICIADO) {
    const periodo = `${dataHora(dataInicial)} à ${dataHora(dataFinal)}`;
    return (
      <>
        {faixa}
        <View style={[readableWidth, styles.conteudo]}>
          <AlertText
            tipo="warning"
            texto={`Questionário disponível no período de ${periodo} (Horário de Brasília)`}
          />
        </View>
      </>
    );
  }
  // The list has its own spinner and failure text, apart from those of the whole screen, so the
  // header stays visible while the questions load. The finish button waits for a list that has
  // loaded without failure, because `flPodeFinalizar` accepts an empty list and would otherwise
  // offer the button before the questions have arrived. A passed viewing limit adds a warning on
  // top and hides nothing below it.
  return (
    <>
      {faixa}
      <View style={[readableWidth, styles.conteudo]}>
        {statusLimiteVisualizacao === 'PASSOU_DATA_LIMITE' && (
          <AlertText
            tipo="warning"
            texto={`A data limite para a visualização deste questionário foi dia ${dataHora(dataLimiteVisualizacao)}`}
          />
        )}
        <MultiplasTentativas
          questionario={questionario}
          qtdNovaTentativa={state.qtdNovaTentativa}
          flIniciando={state.flIniciando}
          onPress={state.onNovaTentativaPress}
        />
        <QuestionarioHeaderComponent questionario={questionario} />
        <QuestionarioLegenda />
        {state.flListando ? (
          <SharedActivityIndicatorComponent style={styles.carregando} />
        ) : state.dsFalhaLista ? (
          <SemConteudoComponentRefresh texto={state.dsFalhaLista} onRefresh={() => void state.carregar()} />
        ) : (
          <ListaQuestoesComponent questoes={state.questoes} onQuestaoPress={state.onQuestaoPress} />
        )}
        {!state.flListando && !state.dsFalhaLista && flPodeFinalizar(questionario, state.questoes) && (
          <SharedButtonComponent
            buttonColor={Colors.corRespondida}
            loading={state.flFinalizando}
            onPress={state.onFinalizarPress}>
            Finalizar
          </SharedButtonComponent>
        )}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  carregando: {padding: 20},
  faixa: {padding: 10, backgroundColor: Colors.porcelain},
  prazo: {color: Colors.cello},
  conteudo: {padding: 10, gap: 10},
});
