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
  /** Also called after a refusal or an unknown outcome. */
  onAlterado: () => void;
}

export function FolhaDoCartao({ref, faculdadeAluno, onAlterado}: Props) {
  const sheetRef = useRef<BottomSheetRef>(null);
  const aberto = useRef<DadosCartaoRecorrente>(undefined);
  const [cartao, setCartao] = useState<DadosCartaoRecorrente>({});

  useImperativeHandle(ref, () => ({
    abrir: tocado => {
      // A copy, so that `onFechar` can tell one opening from the next.
      aberto.current = {...tocado};
      setCartao(aberto.current);
      cartaoRecorrenteLog.clicouEmEditar(tocado.carc_sequ);
      sheetRef.current?.open();
    },
  }));

  const onFechar = (gravado: DadosCartaoRecorrente) => {
    // The student may have opened another card before the answer arrived.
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
