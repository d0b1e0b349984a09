/*
 * Shows one question of the exam with its options, a button that sends the answer and a sheet with
 * the progress. A press on an option only records the choice in the hook behind `vestibular`; the
 * button sends it. The options load separately from the question, so its text can be read while
 * they are still on their way or have failed.
 */
import {useRef} from 'react';
import {StyleSheet, View} from 'react-native';
import {RadioButton} from 'react-native-paper';

import type {AlternativaVestibular, QuestaoVestibular} from '@/api/vestibular/VestibularDiagnosticoApi';
import {VestibularProgressoComponent} from '@/features/exams/public/VestibularProgressoComponent';
import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {TouchableChoice} from '@/shared/buttons/TouchableChoice';
import {TouchableDebounce} from '@/shared/buttons/TouchableDebounce';
import {HtmlView} from '@/shared/html/HtmlView';
import {SemConteudoComponentRefresh} from '@/shared/lists/SemConteudoComponentRefresh';
import {SharedTextoLinhaUnicaPlaceHolderComponent} from '@/shared/lists/SharedTextoLinhaUnicaPlaceHolderComponent';
import {ScreenFrame} from '@/shared/screens/ScreenFrame';
import {type BottomSheetRef, SharedBottomSheetComponent} from '@/shared/sheets/SharedBottomSheetComponent';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {Colors} from '@/theme/Colors';
import {moderateScale} from '@/theme/moderateScale';
import {readableColor} from '@/theme/readableColor';
import {useTemaService} from '@/theme/useTemaService';
import {ERRO_AO_CARREGAR} from '../erroAoCarregar';
import type {EstadoDoVestibular} from './useCaptacaoVestibularScreenState';

const AZUL = '#294393';
/**
 * Shared by the question and its options, so that both are scaled alike.
 */
const LETRA = moderateScale(12);

interface Props {
  vestibular: EstadoDoVestibular;
  /**
   * The same object as `vestibular.questao`, passed separately because there it may be undefined.
   */
  questao: QuestaoVestibular;
}

export function QuestaoDoVestibular({vestibular, questao}: Props) {
  // The sheet is opened through this ref, so opening it needs no state in this component.
  const progresso = useRef<BottomSheetRef>(null);
  // The sheet gets the saved answers and not `respostas`, so a choice that hasn't been sent
  // doesn't count as progress. Its `onItemPress` sets the position directly, which lets the
  // applicant go back to an answered question.
  const {questoes, posicao, respostasGravadas, onItemPress} = vestibular;
  return (
    <>
      <SharedBottomSheetComponent
        ref={progresso}
        component={VestibularProgressoComponent}
        componentProps={{questoes, indexQuestaoAtual: posicao, respostas: respostasGravadas, onItemPress}}
      />
      {/* The `key` lets each question begin at its top. */}
      <ScreenFrame key={posicao}>
        <TouchableDebounce onPress={() => progresso.current?.open()} style={styles.progresso}>
          <SharedTextoSpanComponent style={styles.link}>ver meu progresso</SharedTextoSpanComponent>
        </TouchableDebounce>
        <View>
          <HtmlView html={questao.dsQuestao} baseFontStyle={{fontSize: LETRA}} />
        </View>
        <Alternativas vestibular={vestibular} />
        <View style={styles.espacoDoBotao} />
      </ScreenFrame>
      <BotaoDaResposta vestibular={vestibular} />
    </>
  );
}

function Alternativas({vestibular}: Pick<Props, 'vestibular'>) {
  const {alternativas, idEscolhida, onSelecionarAlternativa, onRecarregarAlternativas} = vestibular;
  // `alternativas` is either one of two strings or the list. Both strings have to be handled
  // before the list is mapped. The list has at least one option here, because `useAlternativas`
  // turns an empty response into FALHOU.
  if (alternativas === 'BUSCANDO') return <SharedTextoLinhaUnicaPlaceHolderComponent qtItens={4} />;
  if (alternativas === 'FALHOU')
    return <SemConteudoComponentRefresh texto={ERRO_AO_CARREGAR} onRefresh={onRecarregarAlternativas} />;
  return (
    <View role="radiogroup" style={styles.alternativas}>
      {alternativas.map(alternativa => (
        <Alternativa
          key={alternativa.idAlternativa}
          alternativa={alternativa}
          checked={alternativa.idAlternativa === idEscolhida}
          onPress={() => onSelecionarAlternativa(alternativa)}
        />
      ))}
    </View>
  );
}

interface AlternativaProps {
  alternativa: AlternativaVestibular;
  checked: boolean;
  onPress: () => void;
}

function Alternativa({alternativa: {dsAlternativa}, checked, onPress}: AlternativaProps) {
  const {colors} = useTemaService();
  // Serves as the mark only: the surrounding choice takes the press and carries the role. That is
  // why it has no handler, an empty value and a `tabIndex` that keeps it out of the keyboard
  // order.
  const botao = (
    <RadioButton.Android
      value=""
      status={checked ? 'checked' : 'unchecked'}
      color={readableColor(Colors.cello, colors)}
      tabIndex={-1}
    />
  );
  // The text of the chosen option changes colour as well, so the choice shows in more than the
  // mark.
  const color = readableColor(checked ? AZUL : Colors.doveGray, colors);
  return (
    <TouchableChoice accessibilityRole="radio" checked={checked} onPress={onPress} mark={botao}>
      <HtmlView html={dsAlternativa} baseFontStyle={{fontSize: LETRA, color}} />
    </TouchableChoice>
  );
}

/**
 * Disabled without a choice and while the answer to this question is being sent. The comparison
 * with undefined lets an option with the id 0 count as a choice. At the last open question the
 * button changes its label, icon and colour, but calls the same `onResponder`, which finds out for
 * itself whether the exam is complete.
 */
function BotaoDaResposta({vestibular}: Pick<Props, 'vestibular'>) {
  const {flUltima, flRespondendo, idEscolhida, onResponder} = vestibular;
  return (
    <SharedButtonComponent
      icon={flUltima ? 'check' : undefined}
      buttonColor={flUltima ? Colors.green : AZUL}
      loading={flRespondendo}
      disabled={flRespondendo || idEscolhida === undefined}
      onPress={onResponder}
      style={styles.botao}>
      {flUltima ? 'Concluir' : 'Responder'}
    </SharedButtonComponent>
  );
}

/**
 * The answer button floats 20 above the bottom, over the content. `espacoDoBotao` therefore leaves
 * 100 free at the end, or the button could cover the last option.
 */
const styles = StyleSheet.create({
  progresso: {alignSelf: 'flex-end', minHeight: 48, justifyContent: 'center'},
  link: {textDecorationLine: 'underline'},
  // Larger than the space between two lines, so that one sees where an option ends.
  alternativas: {gap: 10, marginTop: 10},
  espacoDoBotao: {height: 100},
  botao: {position: 'absolute', bottom: 20, alignSelf: 'center', minWidth: 200, elevation: 4},
});
