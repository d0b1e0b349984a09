/*
 * Draws the button that submits an answer; the caller decides when it is disabled and when it
 * shows that sending is under way.
 */
import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {Colors} from '@/theme/Colors';

interface Props {
  disabled: boolean;
  flEnviando: boolean;
  onPress: () => void;
}

export const BotaoResponder = ({disabled, flEnviando, onPress}: Props) => (
  <SharedButtonComponent
    buttonColor={Colors.corRespondida}
    disabled={disabled}
    loading={flEnviando}
    onPress={onPress}>
    Responder
  </SharedButtonComponent>
);
