import {useRef} from 'react';

import type {AutorizacaoDebitoCartao} from '../../../../api/lyceum/financeiroTypes';
import type {Codigo} from '../../../../api/types';
import {useHoldScreen} from '../../../../core/hooks/useHoldScreen';
import {useLoad} from '../../../../core/hooks/useLoad';
import {useSend} from '../../../../core/hooks/useSend';
import {dataOf} from '../../../../core/http/dataOf';
import {dialog} from '../../../../core/platform/dialog';
import {useGlobalContextService} from '../../../../core/session/GlobalContextProvider';
import {useUsuarioService} from '../../../../shared/access/useUsuarioService';
import {useFinanceiroService} from '../../public/useFinanceiroService';
import {type CartaoComAutorizacoes, cartoesComAutorizacoes} from './creditoAutorizado';

/** The cards that earlier payments have left, and what ends them. `onConcluido` gets the card that has changed. */
export function useCartoesSalvosState(onConcluido: (cartao: CartaoComAutorizacoes) => void) {
  const {cdUsuario = ''} = useGlobalContextService();
  const {buscarDadosCadastrais} = useUsuarioService();
  const service = useFinanceiroService();
  /** A removal that was refused halfway goes on where it stopped. */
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
        // What was cancelled before a refusal stays so.
        void carga.fetch();
      }),
  };
}
