import {useLayoutEffect, useRef, useState} from 'react';

import type {InscricaoCaptacao} from '../../../api/gateway/candidatoTypes';
import {pause} from '../../../core/hooks/pause';
import {useOnTop} from '../../../core/hooks/useOnTop';
import {announceSave} from '../../../core/hooks/useReloadAfterSave';
import type {BottomSheetRef} from '../../../shared/sheets/SharedBottomSheetComponent';
import {primeiraMensalidade} from '../primeiraMensalidade';

// The former page has to be gone before the next one is drawn, and that one drawn before it shows.
const ESPERA = 1000;

/** The card-payment page in a sheet of the screen, so that no reload takes it from somebody who is paying. */
export function usePagamentoCartao(inscricao: InscricaoCaptacao, flImpedido: boolean) {
  const mensalidade = primeiraMensalidade(inscricao);
  const esquecer = useRef(async () => {});
  const isOnTop = useOnTop();
  const pagamentoCartaoRef = useRef<BottomSheetRef>(null);
  const [cdHtml, setCdHtml] = useState<string>();
  const impedido = useRef(flImpedido);
  useLayoutEffect(() => {
    impedido.current = flImpedido;
  });

  return {
    pagamentoCartaoRef,
    cdHtml,
    onAbrirPagamentoCartao: async (pagina: string) => {
      setCdHtml(undefined);
      await pause(ESPERA);
      setCdHtml(pagina);
      await pause(ESPERA);
      // Another sheet may be open by then, or the fee paid.
      if (!isOnTop() || impedido.current) return;
      esquecer.current = await mensalidade.iniciar();
      pagamentoCartaoRef.current?.open();
    },
    onFecharPagamentoCartao: () => {
      announceSave();
      const destaVez = esquecer.current;
      // Perhaps the page is open again by then.
      void mensalidade.conferir(async () => (destaVez === esquecer.current ? destaVez() : undefined));
    },
  };
}
