import {useEffect, useRef, useState} from 'react';

import type {BottomSheetRef} from '../../../shared/sheets/SharedBottomSheetComponent';

/** A sheet about one record: it is drawn once there is one, and opens each time that it is given one. */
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
