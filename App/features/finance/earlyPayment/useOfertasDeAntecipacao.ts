import {useEffect, useState} from 'react';

import {aguardarRotasLormi} from '../../../api/kestraboni/rotasLormi';
import {useLoad} from '../../../core/hooks/useLoad';
import {useGlobalContextService} from '../../../core/session/GlobalContextProvider';
import {useKestraboniService} from '../public/useKestraboniService';
import {formasDePagamento, quantidadesPossiveis} from './antecipacao';

/** What it costs to pay so many fees ahead. Prices and count always belong together. */
export function useOfertasDeAntecipacao(disponiveis: number) {
  const {cdUsuario} = useGlobalContextService();
  const {listarOfertasPagamento} = useKestraboniService();
  const [pedida, setPedida] = useState(disponiveis);
  const {data, flFalhou, ...carga} = useLoad(
    async (quantidade: number) => {
      // The token for this question comes with the routes.
      await aguardarRotasLormi();
      const answer = await listarOfertasPagamento(cdUsuario ?? '', undefined, undefined, quantidade);
      return answer.ok ? {ok: true, data: {quantidade, ofertas: answer.data ?? {}}} : answer;
    },
    {manual: true},
  );
  const {fetch} = carga;
  useEffect(() => {
    if (cdUsuario) void fetch(disponiveis);
  }, [cdUsuario, disponiveis, fetch]);

  const flFetching = carga.flFetching || (!data && !flFalhou);
  // A count whose prices didn't come gives way to the one before.
  const quantidade = flFetching || !data ? pedida : data.quantidade;
  const ofertas = data?.ofertas ?? {};
  return {
    quantidade,
    quantidades: data ? quantidadesPossiveis(disponiveis, ofertas) : [],
    valorTotal: ofertas.totalAmount ?? 0,
    formas: formasDePagamento(ofertas),
    flFetching,
    escolherQuantidade: (nova: number) => {
      setPedida(nova);
      void fetch(nova);
    },
    recarregar: () => void fetch(quantidade),
  };
}
