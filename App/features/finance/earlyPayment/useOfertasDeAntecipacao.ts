/*
 * Loads the prices for paying a chosen number of fees early and derives from them the lists that
 * the screen offers. The load starts once the user's code is known, and again when the number
 * available or the choice changes. Each answer is stored with the number it was asked for, so
 * prices and number stay together.
 */
import {useEffect, useState} from 'react';

import {aguardarRotasLormi} from '@/api/kestraboni/rotasLormi';
import {useLoad} from '@/core/hooks/useLoad';
import {useGlobalContextService} from '@/core/session/GlobalContextProvider';
import {useKestraboniService} from '../public/useKestraboniService';
import {formasDePagamento, quantidadesPossiveis} from './antecipacao';

export function useOfertasDeAntecipacao(disponiveis: number) {
  const {cdUsuario} = useGlobalContextService();
  const {listarOfertasPagamento} = useKestraboniService();
  const [pedida, setPedida] = useState(disponiveis);
  const {data, hasFailed, ...carga} = useLoad(
    async (quantidade: number) => {
      // Until then the phone may lack the access token that the next request needs.
      await aguardarRotasLormi();
      // The last argument is the number of fees, on which the offered prices depend.
      const answer = await listarOfertasPagamento(cdUsuario ?? '', undefined, undefined, quantidade);
      return answer.ok ? {ok: true, data: {quantidade, ofertas: answer.data ?? {}}} : answer;
    },
    {manual: true},
  );
  const {fetch} = carga;
  useEffect(() => {
    if (cdUsuario) void fetch(disponiveis);
  }, [cdUsuario, disponiveis, fetch]);

  // The load starts in an effect, so the time before it, with neither data nor failure, also
  // counts as loading.
  const flFetching = carga.flFetching || (!data && !hasFailed);
  // While prices load, the number just chosen. After a failure, the number whose prices were loaded last.
  const quantidade = flFetching || !data ? pedida : data.quantidade;
  const ofertas = data?.ofertas ?? {};
  return {
    quantidade,
    quantidades: data ? quantidadesPossiveis(disponiveis, ofertas) : [],
    valorTotal: ofertas.totalAmount ?? 0,
    formas: formasDePagamento(ofertas),
    flFetching,
    // The choice is stored before the request starts, so that it shows while its prices load.
    escolherQuantidade: (nova: number) => {
      setPedida(nova);
      void fetch(nova);
    },
    recarregar: () => void fetch(quantidade),
  };
}
