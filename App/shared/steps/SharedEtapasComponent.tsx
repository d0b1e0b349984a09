/*
 * Shows a card with a title and, below it, a vertical list of steps in the order given.
 */
import {StyleSheet, View} from 'react-native';

import {useTemaService} from '@/theme/useTemaService';
import {SharedIconComponent} from '../buttons/SharedIconComponent';
import {SharedContainerListagemComponent} from '../lists/SharedContainerListagemComponent';
import {SharedTextoH5Component} from '../texts/SharedTextoH5Component';
import {type Step, StepItem} from './StepItem';

/**
 * Without etapas only the title is shown. A step has no id, so its position is its key, and the
 * step at the last position is told so, because no connecting line may follow it: with three steps
 * that is position 2.
 */
export function SharedEtapasComponent({titulo, etapas = []}: {titulo: string; etapas?: Step[]}) {
  const {colors} = useTemaService();
  return (
    <SharedContainerListagemComponent mainContainerStyle={styles.card}>
      <View>
        <View style={styles.title}>
          <SharedIconComponent
            name="chevron-right"
            size={20}
            color={colors.onSurface}
            style={styles.chevron}
          />
          <SharedTextoH5Component style={styles.text}>{titulo}</SharedTextoH5Component>
        </View>
        {etapas.map((etapa, position) => (
          <StepItem key={position} {...etapa} last={position === etapas.length - 1} />
        ))}
      </View>
    </SharedContainerListagemComponent>
  );
}

/**
 * The title may shrink, so a long one wraps beside the chevron instead of running out of the card.
 */
const styles = StyleSheet.create({
  card: {marginBottom: 0},
  title: {flexDirection: 'row', alignItems: 'center', marginBottom: 16},
  chevron: {marginRight: 8},
  text: {flexShrink: 1, fontWeight: 'bold'},
});
