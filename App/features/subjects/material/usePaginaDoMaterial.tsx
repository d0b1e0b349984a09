import {useRef, useState} from 'react';

import {
  type BottomSheetRef,
  SharedBottomSheetComponent,
} from '../../../shared/sheets/SharedBottomSheetComponent';
import {SharedWebViewComponent} from '../../../shared/web/SharedWebViewComponent';

/** A second sheet over the list, for material that is a page. The list draws `pagina`. */
export function usePaginaDoMaterial() {
  const sheet = useRef<BottomSheetRef>(null);
  const [dsUrl, setDsUrl] = useState('');
  return {
    abrirPagina: (endereco: string) => {
      setDsUrl(endereco);
      sheet.current?.open();
    },
    pagina: (
      <SharedBottomSheetComponent
        ref={sheet}
        component={SharedWebViewComponent}
        componentProps={{dsUrl}}
        flRolagem={false}
      />
    ),
  };
}
