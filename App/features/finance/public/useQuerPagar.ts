import {operations} from '@/core/hooks/operations';
import {useOnTop} from '@/core/hooks/useOnTop';
import {useEsquecerCancelado} from '../nupay/useEsquecerCancelado';
import {pagamentoNoAparelho, querPagar, type TituloPago} from './pagamentoNoAparelho';

/** The name of the operation that runs while the bank is asked about a payment of this charge. */
export const perguntaAoBanco = ({boleto}: TituloPago) => `querer pagar ${boleto}`;

/**
 * Gives a function that asks a signed-in student whether to pay a charge again if they may have paid it already. It
 * gives true if the payment may begin. If the earlier payment was made with NuPay, it first asks the bank whether
 * that payment was cancelled.
 */
export function useQuerPagar() {
  const esquecerCancelado = useEsquecerCancelado();
  const isOnTop = useOnTop();

  return async (titulo: TituloPago): Promise<boolean> => {
    const flNuPay = (await pagamentoNoAparelho(titulo)).codigo() !== undefined;
    // While the bank is being asked, another press for the same charge is ignored.
    const flConferido =
      !flNuPay ||
      (await operations.once(perguntaAoBanco(titulo), async () => {
        await esquecerCancelado(titulo);
        return true;
      }));
    return Boolean(flConferido) && isOnTop() && (await querPagar(titulo)) && isOnTop();
  };
}
