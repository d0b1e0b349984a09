/*
 * Remembers the row that was picked and opens a bottom sheet for it. The caller attaches
 * `folhaRef` to the sheet and draws `selecionado`, which is undefined until the first pick.
 */
import {useRef, useState} from 'react';

import {useWait} from '@/core/hooks/useWait';
import type {BottomSheetRef} from '@/shared/sheets/SharedBottomSheetComponent';

export function useFolhaDeDetalhes<Linha>() {
  const wait = useWait();
  const folhaRef = useRef<BottomSheetRef>(null);
  const [selecionado, setSelecionado] = useState<Linha>();
  const abrir = (linha: Linha) => {
    setSelecionado(linha);
    // The student first sees the row react.
    wait(500, () => folhaRef.current?.open());
  };
  return {folhaRef, selecionado, abrir};
}
