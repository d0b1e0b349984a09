import {operations} from '@/core/hooks/operations';
import {useOnTop} from '@/core/hooks/useOnTop';
import {useEsquecerCancelado} from '../nupay/useEsquecerCancelado';
import {pagamentoNoAparelho, querPagar, type TituloPago} from './pagamentoNoAparelho';

export const perguntaAoBanco = ({boleto}: TituloPago) => `querer pagar ${boleto}`;

/** If an earlier payment was made with NuPay, the bank is first asked whether it was cancelled. */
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
