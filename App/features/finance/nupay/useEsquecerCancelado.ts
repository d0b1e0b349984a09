import {atMost} from '@/core/basics/atMost';
import {dataOf} from '@/core/http/dataOf';
import {useGlobalContextService} from '@/core/session/GlobalContextProvider';
import {pagamentoNoAparelho, type TituloPago} from '../public/pagamentoNoAparelho';
import {useFinanceiroService} from '../public/useFinanceiroService';
import {situacaoDoPagamento} from './situacaoDoPagamento';

/** The longest wait for the bank's answer. After it the payment counts as still running. */
const ESPERA_MS = 5000;

/**
 * If the phone has a NuPay payment noted for a charge, this asks the bank about it. If the payment was cancelled or
 * has failed, the note is removed. The student may have left the payment screen before the outcome was known.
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
