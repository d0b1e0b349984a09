import {useLayoutEffect, useRef, useState} from 'react';

import type {InscricaoCaptacao} from '@/api/gateway/candidatoTypes';
import {pause} from '@/core/basics/pause';
import {useOnTop} from '@/core/hooks/useOnTop';
import {announceSave} from '@/core/hooks/useReloadAfterSave';
import type {BottomSheetRef} from '@/shared/sheets/SharedBottomSheetComponent';
import {primeiraMensalidade} from '../primeiraMensalidade';

// In milliseconds, once until the previous payment page is gone and once until the new one is drawn.
const ESPERA = 1000;

/** Belongs to the screen, because a reload may unmount the payment step and would close the page with it. */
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
      // If the fee isn't paid, the phone forgets this payment, unless another one has begun meanwhile.
      void mensalidade.conferir(async () => (destaVez === esquecer.current ? destaVez() : undefined));
    },
  };
}
