/*
 * Offers another attempt at a questionnaire, or says that none is left. `ofertaDeTentativa`
 * decides between nothing, a warning and the button, and the component draws the outcome.
 */
import {StyleSheet, View} from 'react-native';

import type {Questionario} from '@/api/main/ensino/questionariosTypes';
import {AlertText} from '@/shared/alerts/AlertText';
import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {SharedTextoBody1Component} from '@/shared/texts/SharedTextoBody1Component';
import {Colors} from '@/theme/Colors';
import {ofertaDeTentativa} from './situacaoDoQuestionario';

interface Props {
  questionario: Questionario;
  /**
   * Passed on unchanged even when undefined, so that case is decided in `ofertaDeTentativa` and
   * not here.
   */
  qtdNovaTentativa: number | undefined;
  flIniciando: boolean;
  onPress: () => void;
}

export function MultiplasTentativas({questionario, qtdNovaTentativa, flIniciando, onPress}: Props) {
  // 'nenhuma' and 'esgotada' return early, and whatever else comes back ends at the button. A new
  // kind of offer would therefore show the button too, unless it gets its own branch.
  const oferta = ofertaDeTentativa(questionario, qtdNovaTentativa);
  if (oferta === 'nenhuma') return null;
  if (oferta === 'esgotada')
    return (
      <AlertText tipo="warning" texto="Você não possui mais tentativas para responder esse questionário" />
    );
  return (
    <View style={styles.linha}>
      <SharedTextoBody1Component style={styles.texto}>
        Não ficou satisfeito com seu desempenho? Tente responder o questionário novamente!
      </SharedTextoBody1Component>
      <SharedButtonComponent
        buttonColor={Colors.cello}
        textColor={Colors.white}
        loading={flIniciando}
        onPress={onPress}>
        Tentar novamente
      </SharedButtonComponent>
    </View>
  );
}

const styles = StyleSheet.create({
  linha: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'flex-end', gap: 10},
  texto: {flexGrow: 1, flexShrink: 1, flexBasis: 160},
});
