/*
 * Leads the student to pay the first charge of an agreement as soon as it mounts. Pix and NuPay
 * open a bottom sheet here, while boleto and card forms go on to `FinanceiroScreen` with the
 * charge to open. Both sheets are rendered whatever the form, and the refs decide which one opens.
 */
import {useEffect, useEffectEvent, useRef} from 'react';

import type {Cobranca} from '@/api/main/lyceum/financeiroTypes';
import {useWait} from '@/core/hooks/useWait';
import {reset} from '@/core/navigation/navigate';
import {type BottomSheetRef, SharedBottomSheetComponent} from '@/shared/sheets/SharedBottomSheetComponent';
import {FinanceiroAvisoInicialNuPayComponent} from '../../nupay/FinanceiroAvisoInicialNuPayComponent';
import {FinanceiroPixComponent} from '../../pix/FinanceiroPixComponent';
import type {FormaDePagamento} from '../formasDePagamento';
import {renegociacaoLog} from '../renegociacaoLog';

interface Props {
  forma: FormaDePagamento;
  /** The first charge of the new agreement. */
  cobranca: Cobranca;
  /** The student may have paid. */
  onFechado: () => void;
}

/** Milliseconds until the list of charges opens. Pix and NuPay are paid on this screen. */
const ESPERA: Partial<Record<FormaDePagamento, number>> = {
  BOLETO_A_VISTA: 500,
  BOLETO_PARCELADO: 500,
  CARTAO_CREDITO: 1500,
  CARTAO_DEBITO: 1500,
};

export function PagamentoDoAcordo({forma, cobranca, onFechado}: Props) {
  const pixRef = useRef<BottomSheetRef>(null);
  const nuPayRef = useRef<BottomSheetRef>(null);
  const depois = useWait();
  // A wait of its own, as both are pending together: for a credit card the log is due at 100 ms
  // and the navigation at 1500 ms.
  const irAsCobrancas = useWait();
  // Shared by both sheets, so closing either one reports that the student may have paid.
  const bottomSheetProps = {flBorderRadius: true, onClose: onFechado};

  const seguir = useEffectEvent(() => {
    depois(100, () => {
      renegociacaoLog.abriuModalPagamento(forma);
      if (forma === 'PIX') pixRef.current?.open();
      if (forma === 'NUPAY') nuPayRef.current?.open();
    });
    // Undefined for Pix and NuPay, which therefore never leave this screen from here.
    const espera = ESPERA[forma];
    if (espera) irAsCobrancas(espera, () => reset('FinanceiroScreen', {cobrancaParaAbrir: cobranca.boleto}));
  });
  // Runs on mount only. A later change of `forma` or `cobranca` starts nothing, so a new agreement
  // needs a new mount.
  useEffect(() => seguir(), []);

  return (
    <>
      <SharedBottomSheetComponent
        ref={pixRef}
        component={FinanceiroPixComponent}
        componentProps={{item: cobranca}}
        bottomSheetProps={bottomSheetProps}
      />
      <SharedBottomSheetComponent
        ref={nuPayRef}
        component={FinanceiroAvisoInicialNuPayComponent}
        componentProps={{item: cobranca, onClose: () => nuPayRef.current?.close()}}
        bottomSheetProps={bottomSheetProps}
        maxHeight={0.9}
      />
    </>
  );
}
