/*
 * Loads how many future instalments can be paid early and their total. The two requests depend on
 * each other: the check gives the quantity with which the offers are then requested. If either
 * fails, the answer still counts as successful but carries `flErro` and `isMakeshift`, so that the
 * card has figures to show.
 */
import type {ChecagemAntecipacao} from '@/api/kestraboni/financeiroTypes';
import {aguardarRotasLormi} from '@/api/kestraboni/rotasLormi';
import type {LoadAnswer} from '@/core/basics/settle';
import {useLoad} from '@/core/hooks/useLoad';
import {useReloadAfterSave} from '@/core/hooks/useReloadAfterSave';
import {useGlobalContextService} from '@/core/session/GlobalContextProvider';
import {useKestraboniService} from '../public/useKestraboniService';

interface Antecipacao {
  dadosCheckAntecipacao?: ChecagemAntecipacao;
  qtParcelas: number;
  vlTotal: number;
  /** A request has failed, so that a 0 may only mean that the value couldn't be loaded. */
  flErro: boolean;
}

export function useAntecipacao() {
  const {cdUsuario} = useGlobalContextService();
  const {checarAntecipacao, listarOfertasPagamento} = useKestraboniService();
  const carga = useLoad(
    async (): Promise<LoadAnswer<Antecipacao>> => {
      const nada = {qtParcelas: 0, vlTotal: 0};
      if (!cdUsuario) return {ok: true};
      // Until then the phone may lack the access token that the next requests need.
      await aguardarRotasLormi();
      const checagem = await checarAntecipacao(cdUsuario);
      if (!checagem.ok) return {ok: true, data: {...nada, flErro: true}, isMakeshift: true};
      const dadosCheckAntecipacao = checagem.data;
      const disponiveis = dadosCheckAntecipacao?.availableToAdvanceQty;
      const qtParcelas = disponiveis ?? 0;
      // Only a real number ends here, such as 0. If the quantity is missing, `qtParcelas` is also
      // 0, but the offers are still requested.
      if (typeof disponiveis === 'number' && disponiveis <= 0)
        return {ok: true, data: {...nada, dadosCheckAntecipacao, qtParcelas, flErro: false}};
      const ofertas = await listarOfertasPagamento(cdUsuario, undefined, undefined, qtParcelas);
      // Both a failed request and a missing total give 0; `flErro` tells them apart.
      const vlTotal = (ofertas.ok && ofertas.data?.totalAmount) || 0;
      const flErro = !ofertas.ok;
      return {ok: true, data: {dadosCheckAntecipacao, qtParcelas, vlTotal, flErro}, isMakeshift: flErro};
    },
    {key: cdUsuario},
  );
  useReloadAfterSave(carga);
  return carga;
}
