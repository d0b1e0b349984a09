import {type Ref, useImperativeHandle, useRef, useState} from 'react';

import type {DadosCartaoRecorrente} from '@/api/kestraboni/financeiroTypes';
import {type BottomSheetRef, SharedBottomSheetComponent} from '@/shared/sheets/SharedBottomSheetComponent';
import {cartaoRecorrenteLog} from './cartaoRecorrenteLog';
import {FinanceiroCartaoRecorrenteEditarRecorrenciaComponent} from './FinanceiroCartaoRecorrenteEditarRecorrenciaComponent';

export interface FolhaDoCartaoRef {
  abrir: (cartao: DadosCartaoRecorrente) => void;
}

interface Props {
  ref: Ref<FolhaDoCartaoRef>;
  faculdadeAluno: string;
  /**
   * Called after the card was changed or removed, and also if the outcome is unknown. The caller then has to reload
   * the list of cards.
   */
  onAlterado: () => void;
}

export function FolhaDoCartao({ref, faculdadeAluno, onAlterado}: Props) {
  const sheetRef = useRef<BottomSheetRef>(null);
  const aberto = useRef<DadosCartaoRecorrente>(undefined);
  const [cartao, setCartao] = useState<DadosCartaoRecorrente>({});

  useImperativeHandle(ref, () => ({
    abrir: tocado => {
      // Each opening gets its own copy of the card, so that `onFechar` can tell one opening from the next.
      aberto.current = {...tocado};
      setCartao(aberto.current);
      cartaoRecorrenteLog.clicouEmEditar(tocado.carc_sequ);
      sheetRef.current?.open();
    },
  }));

  const onFechar = (gravado: DadosCartaoRecorrente) => {
    // Closes the sheet only if it still shows the saved card. The answer may arrive after the student has opened
    // another card.
    if (aberto.current === gravado) sheetRef.current?.close();
    onAlterado();
  };
  return (
    <SharedBottomSheetComponent
      ref={sheetRef}
      component={FinanceiroCartaoRecorrenteEditarRecorrenciaComponent}
      componentProps={{cartao, faculdadeAluno, onFechar, onFalhar: onAlterado}}
    />
  );
}
