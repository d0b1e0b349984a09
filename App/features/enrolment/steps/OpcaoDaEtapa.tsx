/*
 * Draws one option of an enrolment step in white, with a square or a round mark. It keeps no
 * state: the caller passes `checked` and has to change it in `onPress`. The accessibility role is
 * a checkbox for both marks.
 */
import {StyleSheet} from 'react-native';
import {Checkbox, RadioButton} from 'react-native-paper';

import {TouchableChoice} from '@/shared/buttons/TouchableChoice';
import {Colors} from '@/theme/Colors';
import {TextoDaEtapa} from '../timeline/TextoDaEtapa';

interface Props {
  dsOpcao: string;
  checked: boolean;
  onPress: () => void;
  /** Looks like a radio button, but a second press still unchecks it. */
  flRedonda?: boolean;
}

export function OpcaoDaEtapa({dsOpcao, checked, onPress, flRedonda = false}: Props) {
  // Shared by both marks. `as const` keeps `status` from widening to `string`, which Paper's props
  // would reject.
  const aspecto = {
    status: checked ? 'checked' : 'unchecked',
    color: Colors.white,
    uncheckedColor: Colors.white,
  } as const;
  return (
    <TouchableChoice
      accessibilityRole="checkbox"
      checked={checked}
      onPress={onPress}
      mark={
        flRedonda ? (
          <RadioButton.Android {...aspecto} value="" tabIndex={-1} />
        ) : (
          <Checkbox.Android {...aspecto} tabIndex={-1} />
        )
      }>
      <TextoDaEtapa style={styles.texto}>{dsOpcao}</TextoDaEtapa>
    </TouchableChoice>
  );
}

const styles = StyleSheet.create({texto: {flexShrink: 1}});
