import {useRef, useState} from 'react';

import {useWait} from '../../../core/hooks/useWait';
import type {BottomSheetRef} from '../../../shared/sheets/SharedBottomSheetComponent';

// The former page has to be gone before the next one is drawn, and that one drawn before it shows.
const ESPERA = 1000;

/** The card-payment page in a sheet of the screen, so that no reload takes it from somebody who is paying. */
export function usePagamentoCartao() {
  const wait = useWait();
  const pagamentoCartaoRef = useRef<BottomSheetRef>(null);
  const [cdHtml, setCdHtml] = useState<string>();

  return {
    pagamentoCartaoRef,
    cdHtml,
    onAbrirPagamentoCartao: (pagina: string) => {
      setCdHtml(undefined);
      wait(ESPERA, () => {
        setCdHtml(pagina);
        wait(ESPERA, () => pagamentoCartaoRef.current?.open());
      });
    },
  };
}
