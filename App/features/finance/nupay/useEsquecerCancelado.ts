/*
 * Asks the bank about a payment noted on the phone and clears the note if that payment has failed,
 * so that the charge can be paid again. Without a stored code there is nothing to ask about, and
 * the note stays.
 */
import {atMost} from '@/core/basics/atMost';
import {dataOf} from '@/core/http/dataOf';
import {useGlobalContextService} from '@/core/session/GlobalContextProvider';
import {pagamentoNoAparelho, type TituloPago} from '../public/pagamentoNoAparelho';
import {useFinanceiroService} from '../public/useFinanceiroService';
import {situacaoDoPagamento} from './situacaoDoPagamento';

/** Afterwards the payment counts as still running. */
const ESPERA_MS = 5000;

/** The student may have left the payment screen before the outcome was known. */
export function useEsquecerCancelado() {
  const {cdUsuario: student = ''} = useGlobalContextService();
  const {verificarStatusAutorizacaoDoPagamentoNuPay: verificar} = useFinanceiroService();

  const perguntar = async (titulo: TituloPago) => {
    const noAparelho = await pagamentoNoAparelho(titulo);
    const code = noAparelho.codigo();
    if (!code) return;
    const situacao = situacaoDoPagamento(dataOf(await verificar({student, service: '1', code})));
    // Covers a cancellation and an error with a reason. A paid, uncertain or unknown status leaves
    // the note alone.
    if (situacao?.fim === 'falhou') await noAparelho.esquecer({code});
  };
  // Limits the wait, not the request: an answer that arrives later can still clear the note.
  return (titulo: TituloPago) => atMost(ESPERA_MS, perguntar(titulo));
}
