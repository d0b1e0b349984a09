import {useLayoutEffect, useRef, useState} from 'react';

import {useOnTop} from '../../../core/hooks/useOnTop';
import type {BottomSheetRef} from '../../../shared/sheets/SharedBottomSheetComponent';

// The former page has to be gone before the next one is drawn, and that one drawn before it shows.
const ESPERA = 1000;
const esperar = () => new Promise(resolve => setTimeout(resolve, ESPERA));

/** The card-payment page in a sheet of the screen, so that no reload takes it from somebody who is paying. */
export function usePagamentoCartao(flOutraFolhaAberta: boolean) {
  const isOnTop = useOnTop();
  const pagamentoCartaoRef = useRef<BottomSheetRef>(null);
  const [cdHtml, setCdHtml] = useState<string>();
  const flOcupada = useRef(flOutraFolhaAberta);
  useLayoutEffect(() => {
    flOcupada.current = flOutraFolhaAberta;
  });

  return {
    pagamentoCartaoRef,
    cdHtml,
    onAbrirPagamentoCartao: async (pagina: string) => {
      setCdHtml(undefined);
      await esperar();
      setCdHtml(pagina);
      await esperar();
      // Whoever has turned to something else meanwhile asks for the page again.
      if (isOnTop() && !flOcupada.current) pagamentoCartaoRef.current?.open();
    },
  };
}
