import {StyleSheet} from 'react-native';

import {TouchableDebounce} from '../../../shared/buttons/TouchableDebounce';
import {SharedTextoSpanComponent} from '../../../shared/texts/SharedTextoSpanComponent';
import {Colors} from '../../../theme/Colors';

interface Props {
  disabled: boolean;
  onPress: () => void;
}

/** Sends an answer, as soon as there is one. */
export const BotaoResponder = ({disabled, onPress}: Props) => (
  <TouchableDebounce
    disabled={disabled}
    onPress={onPress}
    style={[styles.botao, {backgroundColor: disabled ? Colors.iron : Colors.corRespondida}]}>
    <SharedTextoSpanComponent textAlign="center" style={{color: disabled ? Colors.black : Colors.white}}>
      Responder
    </SharedTextoSpanComponent>
  </TouchableDebounce>
);

const styles = StyleSheet.create({botao: {borderRadius: 3, padding: 10}});
