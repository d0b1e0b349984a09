/*
 * Draws the questions of a subtopic, each with its text, video, alternatives and a button to send
 * the answer. The state hook supplies the questions, the chosen alternatives and the set of
 * questions being sent, while Questao keeps no state and reports presses through callbacks. A
 * press on an alternative goes to definirResposta, which changes the choice, and the new choice
 * comes back as escolhida on the next render.
 */
import {StyleSheet, View} from 'react-native';

import type {TrilhaAlternativa, TrilhaQuestao} from '@/api/main/trilhaProficienciaTypes';
import {recordsOf} from '@/core/basics/recordsOf';
import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {SharedRadioComponent} from '@/shared/buttons/SharedRadioComponent';
import {HtmlView} from '@/shared/html/HtmlView';
import {SharedTextoH6Component} from '@/shared/texts/SharedTextoH6Component';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import type {ConteudoProps} from './ConteudoProps';
import {useTrilhaProficienciaConteudoQuestaoComponentState} from './useTrilhaProficienciaConteudoQuestaoComponentState';
import {VideoDaTrilha} from './VideoDaTrilha';

export function TrilhaProficienciaConteudoQuestaoComponent(props: ConteudoProps) {
  // ocupados holds question ids, so sending one answer shows the loading state on that question's
  // button and leaves the others usable.
  const {questoes, ocupados, buscarResposta, definirResposta, onResponderPress} =
    useTrilhaProficienciaConteudoQuestaoComponentState(props);
  return questoes.map(questao => (
    <Questao
      key={questao.id}
      questao={questao}
      escolhida={buscarResposta(questao)}
      flEnviando={ocupados.has(questao.id)}
      onEscolher={alternativa => definirResposta(questao, alternativa)}
      onResponder={() => void onResponderPress(questao)}
    />
  ));
}

interface QuestaoProps {
  questao: TrilhaQuestao;
  /**
   * Undefined until there is a choice or a saved answer that matches an alternative of this
   * question. The button stays disabled for that long.
   */
  escolhida: TrilhaAlternativa | undefined;
  flEnviando: boolean;
  onEscolher: (alternativa: TrilhaAlternativa) => void;
  onResponder: () => void;
}

function Questao({questao, escolhida, flEnviando, onEscolher, onResponder}: QuestaoProps) {
  const {nmQuestao, dsQuestao, linkVideo, trilhaAlternativaList} = questao;
  const alternativas = recordsOf(trilhaAlternativaList);
  // A question without alternatives shows its text and video but neither the radio group nor the
  // button, since there is nothing to send. The radio status compares by identity, which works
  // because escolhida is looked up in the same trilhaAlternativaList that is drawn here; a copy
  // with an equal id would leave every radio unselected.
  return (
    <View style={styles.questao}>
      <SharedTextoH6Component accessibilityRole="header">{nmQuestao}</SharedTextoH6Component>
      <HtmlView html={dsQuestao} />
      <VideoDaTrilha idVideo={linkVideo} />
      {alternativas.length > 0 && (
        <>
          <View accessibilityRole="radiogroup" accessibilityLabel={nmQuestao ?? undefined}>
            {alternativas.map(alternativa => (
              <SharedRadioComponent
                key={alternativa.id}
                status={alternativa === escolhida}
                onPress={() => onEscolher(alternativa)}>
                <SharedTextoSpanComponent style={styles.alternativa}>
                  {alternativa.nmAlternativa}
                </SharedTextoSpanComponent>
              </SharedRadioComponent>
            ))}
          </View>
          <SharedButtonComponent disabled={!escolhida} loading={flEnviando} onPress={onResponder}>
            RESPONDER
          </SharedButtonComponent>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({questao: {gap: 10, paddingBottom: 20}, alternativa: {flex: 1}});
