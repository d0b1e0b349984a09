import {operations} from '../../../core/hooks/operations';
import {useOnTop} from '../../../core/hooks/useOnTop';
import {useEsquecerCancelado} from '../nupay/useEsquecerCancelado';
import {querPagar, type TituloPago} from './pagamentoNoAparelho';

/** `querPagar` for a signed-in student, whose bank may have cancelled by now what the phone has noted. */
export function useQuerPagar() {
  const esquecerCancelado = useEsquecerCancelado();
  const isOnTop = useOnTop();

  return async (titulo: TituloPago): Promise<boolean> => {
    // While the bank is asked, another press for the same charge is none.
    const flConferido = await operations.once(`querer pagar ${titulo.boleto}`, async () => {
      await esquecerCancelado(titulo);
      return true;
    });
    return Boolean(flConferido) && isOnTop() && (await querPagar(titulo)) && isOnTop();
  };
}
