/*
 * Gathers the flags on which the payment rules decide, from the active services, the permissions,
 * the profile and two requests. The requests run independently: one tells which routes apply, the
 * other whether NuPay is valid for this student. `flCarregando` follows only the NuPay request.
 */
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

/** Afterwards the other ways to pay are shown without NuPay. */
const ESPERA_MS = 10_000;

export function useCondicoesDePagamento(): Condicoes & {flCarregando: boolean} {
  const {cdUsuario} = useGlobalContextService();
  const {verificarAcessoValidoPagamentoLormi} = useFinanceiroService();
  const {isActive} = useServicos();
  const {isAllowed} = usePermissoes();
  const rotas = useLoad(async () => ({ok: true, data: await usaRotasLormi()}));
  const perguntarPorNuPay = async (student: string) => {
    // Until then the phone may lack the access token that the next request needs.
    await usaRotasLormi();
    return verificarAcessoValidoPagamentoLormi({student, service: 1});
  };
  // Without a user there is nobody to ask about, so the load ends as ok but without a status. If
  // `atMost` gives no answer, the load counts as failed. In both cases `flNuPayValido` is false.
  const nuPay = useLoad(
    async () =>
      cdUsuario ? ((await atMost(ESPERA_MS, perguntarPorNuPay(cdUsuario))) ?? {ok: false}) : {ok: true},
    {key: cdUsuario},
  );
  // Both answers are compared strictly, so `flLormi` and `flNuPayValido` stay false as long as
  // there is no data.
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
