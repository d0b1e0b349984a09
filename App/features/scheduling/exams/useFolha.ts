import {useEffect, useRef, useState} from 'react';

import type {BottomSheetRef} from '@/shared/sheets/SharedBottomSheetComponent';

/**
 * Opens and closes a sheet that shows one record. Render the sheet only once `registro` is set. Each call of `abrir`
 * opens the sheet, even for the same record.
 */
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
