/*
 * Loads the saved cards with their consents, and cancels a consent or removes a card. Loading goes
 * from the person to the cards to the consents, and the first failure ends it. Both changes go
 * through `alterar`, which runs the `mudar` it is given and reloads the list after success and
 * failure alike.
 */
import {useRef} from 'react';

import type {AutorizacaoDebitoCartao} from '@/api/lyceum/financeiroTypes';
import type {Codigo} from '@/api/types';
import {useLoad} from '@/core/hooks/useLoad';
import {useSendAndTell} from '@/core/hooks/useSendAndTell';
import {dataOf} from '@/core/http/dataOf';
import {useGlobalContextService} from '@/core/session/GlobalContextProvider';
import {useUsuarioService} from '@/shared/access/useUsuarioService';
import {useFinanceiroService} from '../../public/useFinanceiroService';
import {type CartaoComAutorizacoes, cartoesComAutorizacoes} from './creditoAutorizado';

interface Alteracao {
  cartao: CartaoComAutorizacoes;
  mudar: () => Promise<boolean>;
  dsFalha: string;
}

export function useCartoesSalvosState(onConcluido: (cartao: CartaoComAutorizacoes) => void) {
  const {cdUsuario = ''} = useGlobalContextService();
  const {buscarDadosCadastrais} = useUsuarioService();
  const service = useFinanceiroService();
  /** If the removal of a card fails halfway, the next attempt must not cancel these again. */
  const canceladas = useRef(new Set<Codigo>());

  const carga = useLoad(
    async () => {
      const pessoa = dataOf(await buscarDadosCadastrais())?.pessoa;
      if (!pessoa) return {ok: false};
      const cartoes = await service.buscarListaCartoesSalvos(pessoa);
      if (!cartoes.ok) return cartoes;
      const autorizacoes = await service.listaAutorizacoesDebito(cdUsuario);
      // Fails the whole load, because cards shown without this list would say Não for consents
      // that are active.
      if (!autorizacoes.ok) return autorizacoes;
      return {ok: true, data: cartoesComAutorizacoes(cartoes.data ?? [], autorizacoes.data ?? [])};
    },
    {key: cdUsuario},
  );

  const cancelar = async ({id}: AutorizacaoDebitoCartao): Promise<boolean> => {
    const codigo = id ?? '';
    // A consent cancelled earlier counts as done without a request, so a second attempt with the
    // same old `cartao` can get past it.
    if (canceladas.current.has(codigo)) return true;
    const {ok} = await service.cancelarCreditoAutorizado(codigo);
    if (ok) canceladas.current.add(codigo);
    return ok;
  };

  const {send: alterar, flEnviando} = useSendAndTell({
    send: async ({mudar}: Alteracao) => ({ok: await mudar()}),
    ifSent(_, {cartao}) {
      // Gets the very object that was passed in, which the screen compares by identity.
      onConcluido(cartao);
      void carga.fetch();
      return {isShown: true};
    },
    ifFailed(_, {dsFalha}) {
      // Some automatic payments may have been cancelled before the failure.
      void carga.fetch();
      return {message: ['Ocorreu um erro', dsFalha]};
    },
  });

  return {
    carga,
    flEnviando,
    cancelarCredito: (cartao: CartaoComAutorizacoes, autorizacao: AutorizacaoDebitoCartao) =>
      alterar({cartao, mudar: () => cancelar(autorizacao), dsFalha: 'Por favor, tente novamente.'}),
    removerCartao: (cartao: CartaoComAutorizacoes) =>
      alterar({
        cartao,
        async mudar() {
          // The cancellations run side by side, and one that returns false doesn't stop the
          // others; those that succeed are remembered in `canceladas`.
          const fins = await Promise.all(cartao.autorizacoesDoCartao.map(cancelar));
          // The card goes only after its consents are cancelled. With no consents `every` is true
          // for the empty list, so the removal is sent straight away.
          return fins.every(Boolean) && (await service.removerCartaoSalvo(cartao.id ?? '')).ok;
        },
        dsFalha: 'Não foi possível realizar a remoção do cartão',
      }),
  };
}
