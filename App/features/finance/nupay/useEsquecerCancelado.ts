import {atMost} from '../../../core/hooks/atMost';
import {dataOf} from '../../../core/http/dataOf';
import {useGlobalContextService} from '../../../core/session/GlobalContextProvider';
import {pagamentoNoAparelho, type TituloPago} from '../public/pagamentoNoAparelho';
import {useFinanceiroService} from '../public/useFinanceiroService';
import {situacaoDoPagamento} from './situacaoDoPagamento';

/** The longest wait for the bank's answer. After it the payment counts as still running. */
const ESPERA_MS = 5000;

/**
 * Asks the bank about the NuPay payment of a charge that is noted on the phone, and removes the note if the payment
 * was cancelled or has failed. The student may have left the payment screen before that was known.
 */
export function useEsquecerCancelado() {
  const {cdUsuario: student = ''} = useGlobalContextService();
  const {verificarStatusAutorizacaoDoPagamentoNuPay: verificar} = useFinanceiroService();

  const perguntar = async (titulo: TituloPago) => {
    const noAparelho = await pagamentoNoAparelho(titulo);
    const code = noAparelho.codigo();
    if (!code) return;
    const situacao = situacaoDoPagamento(dataOf(await verificar({student, service: '1', code})));
    if (situacao?.fim === 'falhou') await noAparelho.esquecer({code});
  };
  return (titulo: TituloPago) => atMost(ESPERA_MS, perguntar(titulo));
}
