import {useEffect, useRef, useState} from 'react';

import type {BottomSheetRef} from '@/shared/sheets/SharedBottomSheetComponent';

/** `abrir` copies the record, so that the sheet also opens again for the same one. */
export function useFolha<T extends object>() {
  const sheet = useRef<BottomSheetRef>(null);
  const [registro, setRegistro] = useState<T>();
  useEffect(() => {
    if (registro) sheet.current?.open();
  }, [registro]);
  return {
    sheet,
    registro,
    abrir: (novo: T) => setRegistro({...novo}),
    fechar: () => sheet.current?.close(),
  };
}
