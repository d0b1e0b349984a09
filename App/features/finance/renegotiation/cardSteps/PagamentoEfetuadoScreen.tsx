/*
 * Confirms a payment with a title and the success animation, and offers a single way on, to the
 * finance screen. It reads no route parameters, so whatever leads here must have finished its own
 * work, such as logging the payment, beforehand.
 */
import {reset} from '@/core/navigation/navigate';
import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {ScreenFrame} from '@/shared/screens/ScreenFrame';
import {SharedEspacoVerticalComponent} from '@/shared/texts/SharedEspacoVerticalComponent';
import {SharedTituloTelaComponent} from '@/shared/texts/SharedTituloTelaComponent';
import {AnimacaoDeSucesso} from './Animacoes';

export default function PagamentoEfetuadoScreen() {
  return (
    <ScreenFrame>
      <SharedTituloTelaComponent dsTitulo="Pagamento efetuado..." flAdicionarPadding={false} />
      <SharedEspacoVerticalComponent height={30} />
      <AnimacaoDeSucesso />
      <SharedEspacoVerticalComponent height={30} />
      <SharedButtonComponent onPress={() => reset('FinanceiroScreen')}>
        Ir para o financeiro
      </SharedButtonComponent>
    </ScreenFrame>
  );
}
