import {useRef} from 'react';

import type {AutorizacaoDebitoCartao} from '@/api/lyceum/financeiroTypes';
import type {Codigo} from '@/api/types';
import {useHoldScreen} from '@/core/hooks/useHoldScreen';
import {useLoad} from '@/core/hooks/useLoad';
import {useSend} from '@/core/hooks/useSend';
import {dataOf} from '@/core/http/dataOf';
import {dialog} from '@/core/platform/dialog';
import {useGlobalContextService} from '@/core/session/GlobalContextProvider';
import {useUsuarioService} from '@/shared/access/useUsuarioService';
import {useFinanceiroService} from '../../public/useFinanceiroService';
import {type CartaoComAutorizacoes, cartoesComAutorizacoes} from './creditoAutorizado';

/**
 * Loads the student's saved cards, cancels their automatic payments and removes cards. `onConcluido` is called with
 * the card that was changed.
 */
export function useCartoesSalvosState(onConcluido: (cartao: CartaoComAutorizacoes) => void) {
  const {cdUsuario = ''} = useGlobalContextService();
  const {buscarDadosCadastrais} = useUsuarioService();
  const service = useFinanceiroService();
  /**
   * The automatic payments that were cancelled already. If the removal of a card fails halfway, the next attempt
   * doesn't cancel them again.
   */
  const canceladas = useRef(new Set<Codigo>());

  const carga = useLoad(
    async () => {
      const pessoa = dataOf(await buscarDadosCadastrais())?.pessoa;
      if (!pessoa) return {ok: false};
      const cartoes = await service.buscarListaCartoesSalvos(pessoa);
      if (!cartoes.ok) return cartoes;
      const autorizacoes = await service.listaAutorizacoesDebito(cdUsuario);
      if (!autorizacoes.ok) return autorizacoes;
      return {ok: true, data: cartoesComAutorizacoes(cartoes.data ?? [], autorizacoes.data ?? [])};
    },
    {key: cdUsuario},
  );

  const cancelar = async ({id}: AutorizacaoDebitoCartao): Promise<boolean> => {
    const codigo = id ?? '';
    if (canceladas.current.has(codigo)) return true;
    const {ok} = await service.cancelarCreditoAutorizado(codigo);
    if (ok) canceladas.current.add(codigo);
    return ok;
  };

  const {send: alterar, flEnviando} = useSend((alteracao: () => Promise<void>) => alteracao());
  const tellIfAway = useHoldScreen(flEnviando);
  const avisar = (mensagem: string) => {
    if (!tellIfAway('Ocorreu um erro', mensagem)) dialog.alert('Ocorreu um erro', mensagem);
  };

  return {
    carga,
    flEnviando,
    cancelarCredito: (cartao: CartaoComAutorizacoes, autorizacao: AutorizacaoDebitoCartao) =>
      alterar(async () => {
        if (await cancelar(autorizacao)) onConcluido(cartao);
        else avisar('Por favor, tente novamente.');
        void carga.fetch();
      }),
    removerCartao: (cartao: CartaoComAutorizacoes) =>
      alterar(async () => {
        const resultados = await Promise.all(cartao.autorizacoesDoCartao.map(cancelar));
        const flRemovido =
          resultados.every(Boolean) && (await service.removerCartaoSalvo(cartao.id ?? '')).ok;
        if (flRemovido) onConcluido(cartao);
        else avisar('Não foi possível realizar a remoção do cartão');
        // The list is read again after a failure, too, because some automatic payments may have been cancelled before
        // the failure.
        void carga.fetch();
      }),
  };
}
