/*
 * Draws the legend that explains the badges of the question states. Two fixed columns of states
 * are laid out side by side, and each entry pairs a sample badge with the label that `ESTADOS`
 * holds for that state, so a label changed there changes here too.
 */
import {StyleSheet, useWindowDimensions, View} from 'react-native';

import {CustomAccordionComponent} from '@/shared/accordions/CustomAccordionComponent';
import {SharedTextoBody1Component} from '@/shared/texts/SharedTextoBody1Component';
import {EmblemaQuestao} from './EmblemaQuestao';
import {type EstadoQuestao, ESTADOS} from './estadoDaQuestao';

/**
 * The first state of a column also serves as its React key, so a column can't be empty and no two
 * may begin with the same state.
 */
const COLUNAS: EstadoQuestao[][] = [
  ['respondida', 'naoRespondida', 'anulada'],
  ['correta', 'incorreta'],
];

/** Two columns fit on the narrowest phone. In larger text they stand below each other. */
const LARGURA_DA_COLUNA = 125;

export const QuestionarioLegenda = () => (
  <CustomAccordionComponent isStatic expanded titulo="LEGENDAS" renderAccordionContent={() => <Colunas />} />
);

function Colunas() {
  // At a font scale of 1.5 the basis grows from 125 to 187.5, and `flexWrap` moves the second
  // column down once both no longer fit.
  const {fontScale} = useWindowDimensions();
  return (
    <View style={styles.colunas}>
      {COLUNAS.map(estados => (
        <View key={estados[0]} style={[styles.coluna, {flexBasis: LARGURA_DA_COLUNA * fontScale}]}>
          {estados.map(estado => (
            <View key={estado} style={styles.item}>
              <EmblemaQuestao estado={estado} texto="Q" />
              <SharedTextoBody1Component isCaption style={styles.rotulo}>
                {ESTADOS[estado].rotulo}
              </SharedTextoBody1Component>
            </View>
          ))}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  colunas: {flexDirection: 'row', flexWrap: 'wrap', padding: 10, gap: 10},
  coluna: {flexGrow: 1, flexShrink: 1, gap: 8},
  item: {flexDirection: 'row', alignItems: 'center', gap: 8},
  rotulo: {flexShrink: 1},
});
