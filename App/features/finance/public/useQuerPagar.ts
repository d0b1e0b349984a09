import {operations} from '../../../core/hooks/operations';
import {useOnTop} from '../../../core/hooks/useOnTop';
import {useEsquecerCancelado} from '../nupay/useEsquecerCancelado';
import {pagamentoNoAparelho, querPagar, type TituloPago} from './pagamentoNoAparelho';

/** Runs while the bank is asked about a payment of this charge. */
export const perguntaAoBanco = ({boleto}: TituloPago) => `querer pagar ${boleto}`;

/** `querPagar` for a signed-in student, whose bank may have cancelled by now what the phone has noted. */
export function useQuerPagar() {
  const esquecerCancelado = useEsquecerCancelado();
  const isOnTop = useOnTop();

  return async (titulo: TituloPago): Promise<boolean> => {
    const flNuPay = (await pagamentoNoAparelho(titulo)).codigo() !== undefined;
    // While the bank is asked, another press for the same charge is none.
    const flConferido =
      !flNuPay ||
      (await operations.once(perguntaAoBanco(titulo), async () => {
        await esquecerCancelado(titulo);
        return true;
      }));
    return Boolean(flConferido) && isOnTop() && (await querPagar(titulo)) && isOnTop();
  };
}
