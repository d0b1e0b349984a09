import {StyleSheet, View} from 'react-native';

import {CustomAccordionComponent} from '../../../shared/accordions/CustomAccordionComponent';
import {SharedTextoBody1Component} from '../../../shared/texts/SharedTextoBody1Component';
import {Colors} from '../../../theme/Colors';
import {EmblemaQuestao} from './EmblemaQuestao';
import {type EstadoQuestao, ESTADOS} from './estadoDaQuestao';

const COLUNAS: EstadoQuestao[][] = [
  ['respondida', 'naoRespondida', 'anulada'],
  ['correta', 'incorreta'],
];

/** What the colours of the questions mean. */
export const QuestionarioLegenda = () => (
  <CustomAccordionComponent isStatic expanded titulo="LEGENDAS" renderAccordionContent={renderColunas} />
);

const renderColunas = () => (
  <View style={styles.colunas}>
    {COLUNAS.map(estados => (
      <View key={estados[0]} style={styles.coluna}>
        {estados.map(estado => (
          <View key={estado} style={styles.item}>
            <EmblemaQuestao estado={estado} texto="Q" />
            <SharedTextoBody1Component style={styles.rotulo}>
              {ESTADOS[estado].rotulo}
            </SharedTextoBody1Component>
          </View>
        ))}
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  colunas: {flexDirection: 'row', padding: 10, gap: 10},
  coluna: {flex: 1, gap: 8},
  item: {flexDirection: 'row', alignItems: 'center', gap: 8},
  rotulo: {flexShrink: 1, color: Colors.dustyGray},
});
