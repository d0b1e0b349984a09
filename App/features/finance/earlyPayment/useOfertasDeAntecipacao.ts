import {useEffect, useState} from 'react';

import {aguardarRotasLormi} from '@/api/kestraboni/rotasLormi';
import {useLoad} from '@/core/hooks/useLoad';
import {useGlobalContextService} from '@/core/session/GlobalContextProvider';
import {useKestraboniService} from '../public/useKestraboniService';
import {formasDePagamento, quantidadesPossiveis} from './antecipacao';

/** Loads what it costs to pay a number of fees in advance. */
export function useOfertasDeAntecipacao(disponiveis: number) {
  const {cdUsuario} = useGlobalContextService();
  const {listarOfertasPagamento} = useKestraboniService();
  const [pedida, setPedida] = useState(disponiveis);
  const {data, hasFailed, ...carga} = useLoad(
    async (quantidade: number) => {
      // Waits until the phone has the access token that the next request needs.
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

  const flFetching = carga.flFetching || (!data && !hasFailed);
  // While prices load, this is the number of monthly fees that the student has just chosen to pay early. If loading
  // fails, it goes back to the number whose prices were loaded last.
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
