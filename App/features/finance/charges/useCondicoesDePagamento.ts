import {usaRotasLormi} from '../../../api/kestraboni/rotasLormi';
import {useLoad} from '../../../core/hooks/useLoad';
import {isPresencial} from '../../../core/profile/currentProfile';
import {useGlobalContextService} from '../../../core/session/GlobalContextProvider';
import {ControleServicoFlags} from '../../../shared/access/ControleServicoFlags';
import {usePermissoes} from '../../../shared/access/usePermissoes';
import {useServicos} from '../../../shared/access/useServicos';
import {useFinanceiroService} from '../public/useFinanceiroService';
import type {Condicoes} from './regrasDePagamento';

/** What this student may pay with. An answer that is still owed, or has failed, allows nothing. */
export function useCondicoesDePagamento(): Condicoes & {flCarregando: boolean} {
  const {cdUsuario} = useGlobalContextService();
  const {verificarAcessoValidoPagamentoLormi} = useFinanceiroService();
  const {isAtivo} = useServicos();
  const {isPermitido} = usePermissoes();
  const rotas = useLoad(async () => ({ok: true, data: await usaRotasLormi()}));
  const nuPay = useLoad(
    async () => {
      if (!cdUsuario) return {ok: true};
      // The token for this question comes with the routes.
      await usaRotasLormi();
      return verificarAcessoValidoPagamentoLormi({student: cdUsuario, service: 1});
    },
    {key: cdUsuario},
  );
  return {
    flCarregando: nuPay.flFetching,
    flLormi: rotas.data === true,
    flPermissaoPix: isPermitido('PIX_ACESSAR_BOTAO_PIX'),
    flNuPay: isAtivo(ControleServicoFlags.financeiroNuPay),
    flNuPayValido: nuPay.data?.status === 'valid',
    flCartaoDesativado: isAtivo(ControleServicoFlags.financeiroAdyen),
    flCartaoWeb: isAtivo(ControleServicoFlags.financeiroCentralPgtos),
    flPresencial: isPresencial(),
  };
}
