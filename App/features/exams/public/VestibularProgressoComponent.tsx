/*
 * Draws a legend and a grid of numbered buttons, one for each question, colored by its state. The
 * state comes from the position and from one check, either the caller's or a lookup in
 * `respostas`. The component keeps no state of its own: a press only reports the position, and the
 * caller has to pass a new `indexQuestaoAtual`.
 */
import {StyleSheet, TouchableOpacity, View} from 'react-native';

import type {Codigo} from '@/api/types';
import {device} from '@/core/platform/phone/device';
import {SharedTextoCaptionComponent} from '@/shared/texts/SharedTextoCaptionComponent';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {colorOn} from '@/theme/colorOn';
import {Colors} from '@/theme/Colors';

export interface VestibularProgressoProps<Questao> {
  questoes: readonly (Questao & {idQuestao?: Codigo})[];
  indexQuestaoAtual: number;
  /**
   * If given, it decides alone and `respostas` is ignored.
   */
  verificarQuestaoRespondida?: (questao: Questao) => boolean;
  /**
   * Answers by question id. A value such as null, 0 or empty text counts as unanswered.
   */
  respostas?: Readonly<Record<Codigo, unknown>>;
  /**
   * Gets the position counted from 0, so the button "3" gives 2.
   */
  onItemPress: (posicao: number) => void;
}

/**
 * Texts and square colors repeat those in `situacaoDe`, so both have to change together. Each text
 * starts with a space to stand off from its square, and also serves as the key, so it must be
 * unique.
 */
const LEGENDA = [
  {texto: ' não respondida', quadrado: Colors.lightGray, cor: Colors.gray},
  {texto: ' questão atual', quadrado: Colors.amber, cor: Colors.amber},
  {texto: ' respondida', quadrado: Colors.green, cor: Colors.green},
];

export function VestibularProgressoComponent<Questao>({
  questoes,
  indexQuestaoAtual,
  verificarQuestaoRespondida,
  respostas = {},
  onItemPress,
}: VestibularProgressoProps<Questao>) {
  // Object keys are text, so an id finds its answer whether it comes as 12 or as "12".
  const isRespondida =
    verificarQuestaoRespondida ?? (({idQuestao = ''}: {idQuestao?: Codigo}) => Boolean(respostas[idQuestao]));

  return (
    <View style={styles.conteudo}>
      <View style={styles.legenda}>
        {LEGENDA.map(({texto, quadrado, cor}) => (
          <View key={texto} style={styles.chave}>
            <View style={[styles.quadrado, {backgroundColor: quadrado}]} />
            <SharedTextoCaptionComponent cor={cor}>{texto}</SharedTextoCaptionComponent>
          </View>
        ))}
      </View>
      <View style={styles.grade}>
        {questoes.map((questao, posicao) => {
          // One call gives both the spoken state and the background, so that the label and the
          // color can't disagree.
          const [dsSituacao, fundo] = situacaoDe(posicao === indexQuestaoAtual, isRespondida(questao));
          return (
            <TouchableOpacity
              key={posicao}
              accessibilityRole="button"
              accessibilityLabel={`Questão ${posicao + 1}, ${dsSituacao}`}
              onPress={() => onItemPress(posicao)}
              style={styles.celula}>
              <View style={[styles.fundo, {backgroundColor: fundo}]}>
                <SharedTextoSpanComponent style={[styles.numero, {color: colorOn(fundo)}]}>
                  {posicao + 1}
                </SharedTextoSpanComponent>
              </View>
            </TouchableOpacity>
          );
        })}
      </View>
    </View>
  );
}

/**
 * The current question is tested first, so it stays amber even when answered and turns green only
 * after the student leaves it.
 */
function situacaoDe(isAtual: boolean, isRespondida: boolean): [string, string] {
  if (isAtual) return ['questão atual', Colors.amber];
  if (isRespondida) return ['respondida', Colors.green];
  return ['não respondida', Colors.lightGray];
}

/**
 * The cell width gives five questions a row on a tablet and ten elsewhere. It is worked out once,
 * when the module loads.
 */
const styles = StyleSheet.create({
  conteudo: {padding: 10, gap: 15},
  legenda: {flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between'},
  chave: {flexDirection: 'row', alignItems: 'center'},
  quadrado: {width: 12, height: 12},
  grade: {flexDirection: 'row', flexWrap: 'wrap'},
  celula: {width: device.facts().isTablet ? '20%' : '10%', height: 40, padding: 1},
  fundo: {flex: 1, alignItems: 'center', justifyContent: 'center'},
  numero: {fontWeight: 'bold'},
});
