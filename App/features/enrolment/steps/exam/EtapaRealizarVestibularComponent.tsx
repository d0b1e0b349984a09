/*
 * Renders the exam step in one of two shapes. If `situacaoDoVestibular` has a text for the row,
 * the step is closed and shows that text beside a check mark. Otherwise it explains the rules of
 * the exam and offers the button that opens it, with the handler and the waiting state coming from
 * the hook.
 */
import {StyleSheet, View} from 'react-native';

import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {SharedIconComponent} from '@/shared/buttons/SharedIconComponent';
import {Colors} from '@/theme/Colors';
import type {PropsDaEtapa} from '../../timeline/EtapaTimelineCaptacao';
import {TextoDaEtapa} from '../../timeline/TextoDaEtapa';
import {situacaoDoVestibular} from './situacaoDoVestibular';
import {useEtapaRealizarVestibularComponentState} from './useEtapaRealizarVestibularComponentState';

export function EtapaRealizarVestibularComponent(props: PropsDaEtapa) {
  // Runs before the early return below, because React needs the same hooks in each render, even
  // when the button isn't shown.
  const {flAguardando, onAbrirVestibular} = useEtapaRealizarVestibularComponentState(props);
  const dsSituacao = situacaoDoVestibular(props.rowData);
  // No text means that the exam is still pending, the one case in which the button appears.
  if (dsSituacao)
    return (
      <View style={styles.situacao}>
        <SharedIconComponent type="MaterialCommunityIcons" name="check" color={Colors.white} />
        <TextoDaEtapa style={styles.texto}>{dsSituacao}</TextoDaEtapa>
      </View>
    );
  return (
    <View style={styles.prova}>
      <TextoDaEtapa>
        Nesta etapa obrigatória, você precisará realizar o vestibular. O tempo máximo para realizar é 120
        minutos e você precisa acertar, pelo menos, 20% das questões. A prova contém 20 questões objetivas.
        Fique tranquilo(a) e boa prova.
      </TextoDaEtapa>
      <SharedButtonComponent
        isOnBlue
        icon="open-in-new"
        loading={flAguardando}
        onPress={onAbrirVestibular}
        style={styles.botao}>
        Fazer vestibular
      </SharedButtonComponent>
    </View>
  );
}

const styles = StyleSheet.create({
  situacao: {flexDirection: 'row', alignItems: 'center', gap: 6},
  texto: {flexShrink: 1},
  prova: {gap: 10},
  botao: {width: '70%'},
});
