/*
 * Provides a sheet with a web view and the function that opens an address in it. If `pagina` is
 * not rendered, the ref stays null and `abrirPagina` shows nothing.
 */
import {useRef, useState} from 'react';

import {type BottomSheetRef, SharedBottomSheetComponent} from '@/shared/sheets/SharedBottomSheetComponent';
import {SharedWebViewComponent} from '@/shared/web/SharedWebViewComponent';

/** The caller has to render `pagina`. */
export function usePaginaDoMaterial() {
  const sheet = useRef<BottomSheetRef>(null);
  const [dsUrl, setDsUrl] = useState('');
  return {
    abrirPagina: (endereco: string) => {
      // The address travels through state, so the web view receives it with the next render.
      setDsUrl(endereco);
      sheet.current?.open();
    },
    pagina: (
      <SharedBottomSheetComponent
        ref={sheet}
        component={SharedWebViewComponent}
        componentProps={{dsUrl}}
        canScroll={false}
      />
    ),
  };
}
