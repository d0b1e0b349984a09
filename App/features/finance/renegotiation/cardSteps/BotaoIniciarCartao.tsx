/*
 * Provides the button that starts the card checkout. It is handed to the payment component, which
 * supplies its props, while the checkout itself comes from `useCheckoutCartao`.
 */
import {StyleSheet} from 'react-native';

import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {useCheckoutCartao} from '../../cards/checkout/controle';
import type {ControleDoCartaoProps} from '../../cards/payment/FinanceiroPagamentoCartaoAdyenComponent';

export function BotaoIniciarCartao({labelBotao, startSchema, flPodeClicar}: ControleDoCartaoProps) {
  const {flPronto, iniciar} = useCheckoutCartao();
  // Both sides must agree: the caller's permission and a checkout that is ready.
  const flDesativado = !flPodeClicar || !flPronto;
  return (
    <SharedButtonComponent
      disabled={flDesativado}
      style={flDesativado && styles.apagado}
      onPress={() => iniciar(startSchema)}>
      {labelBotao}
    </SharedButtonComponent>
  );
}

const styles = StyleSheet.create({apagado: {opacity: 0.6}});
