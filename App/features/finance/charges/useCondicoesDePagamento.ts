import {usaRotasLormi} from '@/api/kestraboni/rotasLormi';
import {atMost} from '@/core/basics/atMost';
import {useLoad} from '@/core/hooks/useLoad';
import {isPresencial} from '@/core/profile/currentProfile';
import {useGlobalContextService} from '@/core/session/GlobalContextProvider';
import {ControleServicoFlags} from '@/shared/access/ControleServicoFlags';
import {usePermissoes} from '@/shared/access/usePermissoes';
import {useServicos} from '@/shared/access/useServicos';
import {useFinanceiroService} from '../public/useFinanceiroService';
import type {Condicoes} from './regrasDePagamento';

/**
 * The longest wait for the answer whether the student can pay with NuPay. After it the other ways to pay are shown
 * without NuPay.
 */
const ESPERA_MS = 10_000;

/**
 * Loads which ways to pay this student can use. A way to pay isn't offered until the server has answered whether the
 * student can use it. After a failed request it isn't offered either.
 */
export function useCondicoesDePagamento(): Condicoes & {flCarregando: boolean} {
  const {cdUsuario} = useGlobalContextService();
  const {verificarAcessoValidoPagamentoLormi} = useFinanceiroService();
  const {isActive} = useServicos();
  const {isAllowed} = usePermissoes();
  const rotas = useLoad(async () => ({ok: true, data: await usaRotasLormi()}));
  const perguntarPorNuPay = async (student: string) => {
    // Waits until the phone has the access token that the next request needs.
    await usaRotasLormi();
    return verificarAcessoValidoPagamentoLormi({student, service: 1});
  };
  const nuPay = useLoad(
    async () =>
      cdUsuario ? ((await atMost(ESPERA_MS, perguntarPorNuPay(cdUsuario))) ?? {ok: false}) : {ok: true},
    {key: cdUsuario},
  );
  return {
    flCarregando: nuPay.flFetching,
    flLormi: rotas.data === true,
    flPermissaoPix: isAllowed('PIX_ACESSAR_BOTAO_PIX'),
    flNuPay: isActive(ControleServicoFlags.financeiroNuPay),
    flNuPayValido: nuPay.data?.status === 'valid',
    flCartaoDesativado: isActive(ControleServicoFlags.financeiroAdyen),
    flCartaoWeb: isActive(ControleServicoFlags.financeiroCentralPgtos),
    flPresencial: isPresencial(),
  };
}
