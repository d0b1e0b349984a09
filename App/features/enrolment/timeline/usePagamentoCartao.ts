import {useLayoutEffect, useRef, useState} from 'react';

import type {InscricaoCaptacao} from '@/api/gateway/candidatoTypes';
import {pause} from '@/core/basics/pause';
import {useOnTop} from '@/core/hooks/useOnTop';
import {announceSave} from '@/core/hooks/useReloadAfterSave';
import type {BottomSheetRef} from '@/shared/sheets/SharedBottomSheetComponent';
import {primeiraMensalidade} from '../primeiraMensalidade';

// Milliseconds to wait until the previous payment page is removed, and again until the new one is drawn.
const ESPERA = 1000;

/**
 * Shows the web page for card payment in a sheet. The sheet belongs to the screen and not to the payment step,
 * because a reload may unmount the step and would close the page during the payment.
 */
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
      // During the wait the applicant may have opened another sheet, or the fee may have been paid.
      if (!isOnTop() || impedido.current) return;
      esquecer.current = await mensalidade.iniciar();
      pagamentoCartaoRef.current?.open();
    },
    onFecharPagamentoCartao: () => {
      announceSave();
      const destaVez = esquecer.current;
      // Asks the university whether the fee is paid. If not, `destaVez` deletes the phone's note that this payment
      // has begun. If the applicant has opened the payment page again meanwhile, the notes stay.
      void mensalidade.conferir(async () => (destaVez === esquecer.current ? destaVez() : undefined));
    },
  };
}
