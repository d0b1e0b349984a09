/*
 * Opens WhatsApp with a ready-made request for help with the slip that awaits payment, so the
 * student needn't explain the matter first.
 */
import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {Colors} from '@/theme/Colors';
import {escreverNoWhatsApp} from '../../escreverNoWhatsApp';

const PEDIDO =
  'Olá! Preciso de ajuda com o boleto de atendimento que está aguardando pagamento. Pode me ajudar?';

export const BotaoWhatsApp = () => (
  <SharedButtonComponent buttonColor={Colors.green} onPress={() => void escreverNoWhatsApp(PEDIDO)}>
    Atendimento via WhatsApp
  </SharedButtonComponent>
);
