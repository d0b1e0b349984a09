/*
 * Shows a running exam: the remaining time, the current question and the buttons to answer it or
 * to finish. State and actions come from prova, and this component adds just the two sheets, for
 * progress and formulas, with the refs that open them. A question picked in the progress sheet
 * goes back to prova through onQuestaoPress, which leads to the question shown here.
 */
import {useRef} from 'react';
import {StyleSheet, View} from 'react-native';

import type {ItemQuestionarioAluno} from '@/api/main/avaliacaoTypes';
import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {TouchableDebounce} from '@/shared/buttons/TouchableDebounce';
import {type BottomSheetRef, SharedBottomSheetComponent} from '@/shared/sheets/SharedBottomSheetComponent';
import {SharedEspacoVerticalComponent} from '@/shared/texts/SharedEspacoVerticalComponent';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {
  VestibularProgressoComponent,
  type VestibularProgressoProps,
} from '../public/VestibularProgressoComponent';
import {ListagemFormulasComponent} from './ListagemFormulasComponent';
import {QuestaoAtual} from './QuestaoAtual';
import {TempoRestante} from './TempoRestante';
import type {EstadoDaProva} from './useAvaliacaoDigitalScreenState';

export function ProvaEmAndamento({prova}: {prova: EstadoDaProva}) {
  const progresso = useRef<BottomSheetRef>(null);
  const sheetFormulas = useRef<BottomSheetRef>(null);
  // formulas may still be undefined. It then counts as empty, which hides the link to its sheet,
  // while the sheet itself stays mounted with an empty list.
  const {leitura, formulas = [], itens, posicao} = prova;
  // These flags keep the two actions apart: finishing waits while flSalvando is set, and answering
  // is blocked while the exam is being finished. Answering also needs a chosen alternative, and
  // flZerada rules it out.
  const {flRespondendo, flSalvando, flFinalizandoQuestionario, flZerada, alternativaSelecionada} = prova;

  const dadosDoProgresso: VestibularProgressoProps<ItemQuestionarioAluno> = {
    questoes: itens,
    indexQuestaoAtual: posicao,
    verificarQuestaoRespondida: ({flRespondido}) => Boolean(flRespondido),
    // The sheet closes first, so that the chosen question isn't left covered by it.
    onItemPress: escolhida => {
      progresso.current?.close();
      prova.onQuestaoPress(escolhida);
    },
  };
  // Rendered twice, above and below the question, so that a long question needn't be scrolled back
  // to reach the links.
  const links = (
    <View style={styles.linha}>
      <Link texto="ver meu progresso" onPress={() => progresso.current?.open()} />
      {formulas.length > 0 && <Link texto="ver fórmulas" onPress={() => sheetFormulas.current?.open()} />}
    </View>
  );
  return (
    <>
      <SharedBottomSheetComponent
        ref={progresso}
        component={VestibularProgressoComponent}
        componentProps={dadosDoProgresso}
      />
      <SharedBottomSheetComponent
        ref={sheetFormulas}
        component={ListagemFormulasComponent}
        componentProps={{formulas, nmDisciplina: leitura?.info.nmDisciplina}}
      />
      {leitura && <TempoRestante leitura={leitura} flSemResposta={prova.flSemResposta} />}
      {links}
      <QuestaoAtual prova={prova} />
      {leitura && (
        <View style={styles.linha}>
          <SharedButtonComponent
            style={styles.botao}
            loading={flFinalizandoQuestionario}
            disabled={flSalvando || !leitura.info.flPodeFinalizar}
            onPress={prova.onFinalizarAvaliacaoPress}>
            Finalizar avaliação
          </SharedButtonComponent>
          <SharedButtonComponent
            style={styles.botao}
            loading={flRespondendo}
            disabled={flFinalizandoQuestionario || flZerada || !alternativaSelecionada}
            onPress={prova.onResponderQuestaoPress}>
            Responder
          </SharedButtonComponent>
        </View>
      )}
      {links}
      <SharedEspacoVerticalComponent height={20} />
    </>
  );
}

const Link = ({texto, onPress}: {texto: string; onPress: () => void}) => (
  <TouchableDebounce onPress={onPress}>
    <SharedTextoSpanComponent style={styles.link}>{texto}</SharedTextoSpanComponent>
  </TouchableDebounce>
);

/**
 * With a basis of 140 each and a gap of 10, the two buttons share a row from a width of 290. Below
 * that they wrap, and flexGrow lets each fill its own row.
 */
const styles = StyleSheet.create({
  linha: {flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: 10},
  link: {textDecorationLine: 'underline'},
  botao: {flexGrow: 1, flexBasis: 140},
});
