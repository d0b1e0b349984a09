/*
 * Shows one question with the answer form for its type and the teacher's feedback.
 * `useQuestaoScreenState` supplies the data and actions, and the screen picks between a spinner, a
 * notice with a reload, and the content. The content then selects the form by `tipo` and passes
 * the state on to it.
 */
import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import type {Questao, TipoQuestao} from '@/api/main/ensino/questionariosTypes';
import type {ScreenProps} from '@/core/navigation/routeTypes';
import {Appeared} from '@/core/touch/Appeared';
import {AlertText} from '@/shared/alerts/AlertText';
import {HtmlView} from '@/shared/html/HtmlView';
import {SemConteudoComponentRefresh} from '@/shared/lists/SemConteudoComponentRefresh';
import {SharedActivityIndicatorComponent} from '@/shared/lists/SharedActivityIndicatorComponent';
import {ScreenFrame} from '@/shared/screens/ScreenFrame';
import {useTemaService} from '@/theme/useTemaService';
import type {AnexoProps} from './Alteracao';
import {QuestaoAnexoComponent} from './QuestaoAnexoComponent';
import {QuestaoDissertativaComponent} from './QuestaoDissertativaComponent';
import {QuestaoLinkComponent} from './QuestaoLinkComponent';
import {QuestaoObjetivaComponent} from './QuestaoObjetivaComponent';
import {RetornoDoProfessor} from './RetornoDoProfessor';
import {isEncerrado, SituacaoQuestionario} from './situacaoDoQuestionario';
import {useQuestaoScreenState} from './useQuestaoScreenState';

/**
 * Typed with `AnexoProps`, the widest of the props, so that one call fits all four forms; the
 * others ignore what they don't need. A new `TipoQuestao` without an entry fails to compile.
 */
const RESPOSTAS: Record<TipoQuestao, (props: AnexoProps) => ReactNode> = {
  O: QuestaoObjetivaComponent,
  D: QuestaoDissertativaComponent,
  L: QuestaoLinkComponent,
  A: QuestaoAnexoComponent,
};

export default function QuestaoScreen(props: ScreenProps<'QuestaoScreen'>) {
  const {colors} = useTemaService();
  const state = useQuestaoScreenState(props);
  const {questao, dsFalhaLista, onRecarregar} = state;
  // Not the same as `state.flCarregando`, which the content below receives through the spread.
  // This one hides the whole question while the list loads or the screen moves on.
  const flCarregando = state.flListando || state.flAvancando;
  return (
    <>
      {state.dialogs}
      {/* With the `key`, each question starts at its top and has its own answer. */}
      <ScreenFrame key={state.idQuestao} fundo={colors.surface} style={styles.conteudo}>
        <Appeared />
        {flCarregando && <SharedActivityIndicatorComponent style={styles.carregando} />}
        {!flCarregando && !questao && (
          <SemConteudoComponentRefresh
            texto={dsFalhaLista ?? 'Não foi possível listar as questões'}
            onRefresh={onRecarregar}
          />
        )}
        {!flCarregando && questao && <ConteudoDaQuestao {...state} questao={questao} />}
      </ScreenFrame>
    </>
  );
}

/**
 * Narrows `questao` to a loaded one, which the screen checks before it renders the content.
 */
type Props = ReturnType<typeof useQuestaoScreenState> & {questao: Questao};

function ConteudoDaQuestao({questionario, flCarregando, onRecarregar, ...state}: Props) {
  const {tipo, descricaoHtml, anulada, situacao} = state.questao;
  // Checked again before use, so a `tipo` without an entry still shows the text of the question,
  // just without a form.
  const Resposta = RESPOSTAS[tipo];
  // Either the question or its whole questionnaire can close the form. A null questionnaire
  // doesn't count as closed, but the form is still disabled then because `situacao` is missing.
  const flEncerrada =
    situacao === SituacaoQuestionario.ENCERRADO || (questionario !== null && isEncerrado(questionario));
  return (
    <>
      <View>
        <HtmlView html={descricaoHtml} />
      </View>
      {!flCarregando && !questionario?.situacao && (
        <SemConteudoComponentRefresh
          texto="Não foi possível carregar o questionário"
          onRefresh={onRecarregar}
        />
      )}
      {anulada ? (
        <AlertText tipo="danger" texto="Essa questão foi anulada, portanto não é possível respondê-la" />
      ) : (
        Resposta && (
          <Resposta {...state} flEncerrada={flEncerrada} disabled={flEncerrada || !questionario?.situacao} />
        )
      )}
      <RetornoDoProfessor {...state} />
    </>
  );
}

const styles = StyleSheet.create({
  conteudo: {gap: 15, paddingBottom: 100},
  carregando: {padding: 20},
});
