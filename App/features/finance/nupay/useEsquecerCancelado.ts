import {atMost} from '../../../core/hooks/atMost';
import {dataOf} from '../../../core/http/dataOf';
import {useGlobalContextService} from '../../../core/session/GlobalContextProvider';
import {pagamentoNoAparelho, type TituloPago} from '../public/pagamentoNoAparelho';
import {useFinanceiroService} from '../public/useFinanceiroService';
import {situacaoDoPagamento} from './situacaoDoPagamento';

/** So long a press waits for the bank. Without its answer the payment counts as under way. */
const ESPERA_MS = 5000;

/** Forgets the payment of a charge that the bank calls cancelled or failed: the student may have left before its end. */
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
