import {useRef, useState} from 'react';

import {useWait} from '../../../core/hooks/useWait';
import type {BottomSheetRef} from '../../../shared/sheets/SharedBottomSheetComponent';

/** The details of a row, in a sheet that opens half a second after the press: the row answers the finger first. */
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
