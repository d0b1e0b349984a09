/*
 * Draws five stars as a radio group and reports the number of the tapped one. It keeps no state,
 * so the stars change only when the parent passes a new `nota`.
 */
import {StyleSheet, View} from 'react-native';

import {Colors} from '../../theme/Colors';
import {SharedIconComponent} from '../buttons/SharedIconComponent';
import {TouchableChoice} from '../buttons/TouchableChoice';

const NOTAS = [1, 2, 3, 4, 5];

interface Props {
  /** What is rated, for screen readers. */
  label: string;
  /** Nothing while no star is chosen. */
  nota?: number | null;
  /**
   * Also called when the chosen star is tapped again, with the same number.
   */
  onNotaChange: (nota: number) => void;
}

/** A rating of one to five whole stars. */
export function SharedEstrelasComponent({label, nota, onNotaChange}: Props) {
  // With a `nota` of 3, stars 1 to 3 are filled but only the third is checked, since a radio group
  // has one choice.
  return (
    <View role="radiogroup" accessibilityLabel={label} style={styles.estrelas}>
      {NOTAS.map(estrela => (
        <TouchableChoice
          key={estrela}
          accessibilityRole="radio"
          accessibilityLabel={estrela === 1 ? '1 estrela' : `${estrela} estrelas`}
          checked={estrela === nota}
          onPress={() => onNotaChange(estrela)}
          style={styles.estrela}
          mark={
            <SharedIconComponent
              name={estrela <= (nota ?? 0) ? 'star' : 'star-border'}
              size={36}
              color={Colors.fire}
            />
          }
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  estrelas: {flexDirection: 'row', justifyContent: 'center'},
  estrela: {justifyContent: 'center'},
});
