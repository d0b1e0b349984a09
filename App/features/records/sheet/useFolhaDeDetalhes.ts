import {useRef, useState} from 'react';

import {useWait} from '@/core/hooks/useWait';
import type {BottomSheetRef} from '@/shared/sheets/SharedBottomSheetComponent';

/**
 * Shows the details of a row in a sheet. The sheet opens half a second after the press, so that the student first
 * sees the row react.
 */
export function useFolhaDeDetalhes<Linha>() {
  const wait = useWait();
  const folhaRef = useRef<BottomSheetRef>(null);
  const [selecionado, setSelecionado] = useState<Linha>();
  const abrir = (linha: Linha) => {
    setSelecionado(linha);
    wait(500, () => folhaRef.current?.open());
  };
  return {folhaRef, selecionado, abrir};
}
