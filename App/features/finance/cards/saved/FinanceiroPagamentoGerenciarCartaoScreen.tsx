/*
 * Lists the student's saved cards and opens a sheet of options for the one tapped. `abrir` puts
 * one copy of the card in both the state and the ref: the state feeds the sheet, and the ref tells
 * which opening is current. When a change succeeds, the sheet closes only if it still belongs to
 * the card that was changed.
 */
import {useRef, useState} from 'react';

import {useWait} from '@/core/hooks/useWait';
import {SemConteudoComponentRefresh} from '@/shared/lists/SemConteudoComponentRefresh';
import {SharedList} from '@/shared/lists/SharedList';
import {SharedListagemPlaceHolderComponent} from '@/shared/lists/SharedListagemPlaceHolderComponent';
import {type BottomSheetRef, SharedBottomSheetComponent} from '@/shared/sheets/SharedBottomSheetComponent';
import {SharedTituloTelaComponent} from '@/shared/texts/SharedTituloTelaComponent';
import {CartaoSalvo} from './CartaoSalvo';
import type {CartaoComAutorizacoes} from './creditoAutorizado';
import {OpcoesDoCartaoSalvo} from './OpcoesDoCartaoSalvo';
import {useCartoesSalvosState} from './useCartoesSalvosState';

/**
 * Gives the sheet a usable card before the first tap, since its options search
 * `autorizacoesDoCartao`.
 */
const SEM_AUTORIZACOES: CartaoComAutorizacoes = {autorizacoesDoCartao: []};

export default function FinanceiroPagamentoGerenciarCartaoScreen() {
  const sheetRef = useRef<BottomSheetRef>(null);
  const wait = useWait();
  // A ref, so that the callback below reads the latest opening even if it was created in an
  // earlier render.
  const aberto = useRef<CartaoComAutorizacoes>(undefined);
  const [cartao, setCartao] = useState(SEM_AUTORIZACOES);
  const {carga, ...operacoes} = useCartoesSalvosState(alterado => {
    // The student may have opened another card before the answer arrived.
    if (aberto.current === alterado) sheetRef.current?.close();
  });

  const abrir = (tocado: CartaoComAutorizacoes) => {
    // A copy, so that the comparison above can tell one opening from the next.
    aberto.current = {...tocado};
    // State and ref must hold the same object: the sheet passes the state's card to the
    // operations, and it comes back to be compared by identity.
    setCartao(aberto.current);
    // The card is set before the wait, so the sheet has its new content by the time it opens.
    wait(1000, () => sheetRef.current?.open());
  };
  // During a reload the old rows are held back, as they may still show a consent that has just
  // been cancelled.
  return (
    <>
      <SharedList
        load={{...carga, data: carga.flFetching ? undefined : carga.data}}
        defaultFailureText="Ocorreu um erro ao buscar os dados"
        renderRow={salvo => <CartaoSalvo cartao={salvo} onPress={() => abrir(salvo)} />}
        header={
          <SharedTituloTelaComponent
            dsTitulo="Cartões salvos"
            dsSubtitulo="Aqui serão listados os seus cartões salvos e os detalhes sobre o pagamento recorrente. Fique tranquilo(a), seus dados estão seguros."
          />
        }
        placeholder={<SharedListagemPlaceHolderComponent qtItens={5} />}
        empty={
          <SemConteudoComponentRefresh
            texto="Sem cartões cadastrados no momento"
            onRefresh={() => void carga.fetch()}
          />
        }
      />
      <SharedBottomSheetComponent
        ref={sheetRef}
        component={OpcoesDoCartaoSalvo}
        componentProps={{cartao, ...operacoes}}
      />
    </>
  );
}
