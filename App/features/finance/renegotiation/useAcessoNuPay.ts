import {aguardarRotasLormi} from '../../../api/kestraboni/rotasLormi';
import {useLoad} from '../../../core/hooks/useLoad';
import {dataOf} from '../../../core/http/dataOf';
import {useGlobalContextService} from '../../../core/session/GlobalContextProvider';
import {useFinanceiroService} from '../public/useFinanceiroService';

/** Whether the sister institution lets this student pay by NuPay. Not when that can't be found out. */
export function useAcessoNuPay() {
  const {cdUsuario} = useGlobalContextService();
  const {verificarAcessoValidoPagamentoLormi} = useFinanceiroService();
  const {data: flValido = false, flFetching} = useLoad(
    async () => {
      if (!cdUsuario) return {ok: true, data: false};
      // The token to ask with comes with the routes.
      await aguardarRotasLormi();
      const answer = await verificarAcessoValidoPagamentoLormi({student: cdUsuario, service: 1});
      return {ok: true, data: dataOf(answer)?.status === 'valid'};
    },
    {key: cdUsuario},
  );
  return {flValido, flFetching};
}
