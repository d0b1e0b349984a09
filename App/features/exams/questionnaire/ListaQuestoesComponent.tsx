/*
 * Lists the questions of a questionnaire as tappable rows under a heading with their count. The
 * questions are sorted first, then each row derives its state and uses it for both the badge and
 * the spoken label. A thin line joins the badges from row to row.
 */
import {StyleSheet, View} from 'react-native';

import type {Questao} from '@/api/main/ensino/questionariosTypes';
import {TouchableDebounce} from '@/shared/buttons/TouchableDebounce';
import {textWithoutHtml} from '@/shared/html/textWithoutHtml';
import {SharedTextoBody1Component} from '@/shared/texts/SharedTextoBody1Component';
import {SharedTextoCaptionComponent} from '@/shared/texts/SharedTextoCaptionComponent';
import {Colors} from '@/theme/Colors';
import {EmblemaQuestao} from './EmblemaQuestao';
import {emOrdem, estadoDaQuestao, ESTADOS} from './estadoDaQuestao';

interface Props {
  questoes: readonly Questao[];
  onQuestaoPress: (questao: Questao) => void;
}

/**
 * `posicao` counts within the sorted list but is compared with the length of the given one, so
 * `emOrdem` must return as many questions as it gets. With 3 questions, position 2 is the last and
 * draws no line to a next row.
 */
export function ListaQuestoesComponent({questoes, onQuestaoPress}: Props) {
  return (
    <View>
      <SharedTextoCaptionComponent accessibilityRole="header" style={styles.contagem}>
        {`${questoes.length} ${questoes.length > 1 ? 'QUESTÕES' : 'QUESTÃO'}`}
      </SharedTextoCaptionComponent>
      {emOrdem(questoes).map((questao, posicao) => (
        <LinhaQuestao
          key={questao.idQuestao}
          questao={questao}
          flUltima={posicao === questoes.length - 1}
          onPress={() => onQuestaoPress(questao)}
        />
      ))}
    </View>
  );
}

interface LinhaProps {
  questao: Questao;
  flUltima: boolean;
  onPress: () => void;
}

/**
 * The line comes before the badge in the row, so the badge is painted over the part that lies
 * behind it.
 */
function LinhaQuestao({questao, flUltima, onPress}: LinhaProps) {
  const {ordem, descricaoTexto} = questao;
  const estado = estadoDaQuestao(questao);
  return (
    <TouchableDebounce
      accessibilityLabel={`Questão ${ordem}, ${ESTADOS[estado].rotulo}`}
      onPress={onPress}
      style={styles.linha}>
      {!flUltima && <View style={styles.ligacao} />}
      <EmblemaQuestao estado={estado} texto={`Q${ordem}`} />
      <View style={styles.textos}>
        <SharedTextoBody1Component>{`Questão ${ordem}`}</SharedTextoBody1Component>
        {Boolean(descricaoTexto) && (
          <SharedTextoBody1Component numberOfLines={3} isCaption>
            {textWithoutHtml(descricaoTexto ?? '')}
          </SharedTextoBody1Component>
        )}
      </View>
    </TouchableDebounce>
  );
}

/**
 * The offsets of `ligacao` depend on a badge of 40 by 40: left 19 plus half the width of 2 gives
 * 20, its centre. They must change together with the badge size.
 */
const styles = StyleSheet.create({
  contagem: {paddingVertical: 10},
  linha: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    justifyContent: 'flex-start',
    paddingBottom: 20,
    gap: 10,
  },
  // From the middle of this row's badge to the middle of the next one.
  ligacao: {position: 'absolute', left: 19, top: 20, bottom: -20, width: 2, backgroundColor: Colors.iron},
  textos: {flex: 1, minHeight: 40},
});
