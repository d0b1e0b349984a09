/*
 * Adapts the card checkout to the look of the other payment rows. It takes its state from
 * useCheckoutCartao and starts the checkout with the given schema on press; the row stays busy
 * until the parent allows clicks and the checkout is ready.
 */
import {SharedIconComponent} from '@/shared/buttons/SharedIconComponent';
import {useCheckoutCartao} from '../cards/checkout/controle';
import type {ControleDoCartaoProps} from '../cards/payment/FinanceiroPagamentoCartaoAdyenComponent';
import {LinhaDeOpcao} from './LinhaDeOpcao';

export function CheckoutAdyenDropInComponent({
  labelBotao = 'Cartão • Crédito / Débito',
  startSchema,
  flPodeClicar,
}: ControleDoCartaoProps) {
  const {flPronto, iniciar} = useCheckoutCartao();
  return (
    <LinhaDeOpcao
      rotulo={labelBotao}
      icone={<SharedIconComponent name="credit-card" size={30} />}
      flOcupado={!flPodeClicar || !flPronto}
      onPress={() => iniciar(startSchema)}
    />
  );
}
