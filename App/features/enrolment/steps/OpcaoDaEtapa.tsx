import {StyleSheet} from 'react-native';
import {Checkbox, RadioButton} from 'react-native-paper';

import {TouchableChoice} from '@/shared/buttons/TouchableChoice';
import {Colors} from '@/theme/Colors';
import {TextoDaEtapa} from '../timeline/TextoDaEtapa';

interface Props {
  dsOpcao: string;
  checked: boolean;
  onPress: () => void;
  /** Whether the mark is round, like that of a radio button. A second press still unchecks the option. */
  flRedonda?: boolean;
}

/** A checkbox in colours for a dark blue background. */
export function OpcaoDaEtapa({dsOpcao, checked, onPress, flRedonda = false}: Props) {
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
