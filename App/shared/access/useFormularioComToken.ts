import {useRef, useState} from 'react';

import {useLatest} from '../../core/hooks/useLatest';
import type {BottomSheetRef} from '../sheets/SharedBottomSheetComponent';
import {tokenVigente} from './tokenVigente';

interface Formulario {
  dsUrl: string;
  params: Record<string, unknown>;
  onRecarregar: () => void;
}

/** A sheet whose page is posted a token that still holds. It opens at once, and gets its form when the token is there. */
export function useFormularioComToken() {
  const folhaRef = useRef<BottomSheetRef>(null);
  // As it was at the press: a token renewed meanwhile must not post the form again.
  const [formulario, setFormulario] = useState<Formulario>();
  const take = useLatest();

  const abrir = async (dsUrl: string, camposCom: (token: string) => Formulario['params']) => {
    const isLatest = take();
    setFormulario(undefined);
    folhaRef.current?.open();
    const token = await tokenVigente();
    // Loaded again hours later, the page would refuse the same token.
    const onRecarregar = () => void abrir(dsUrl, camposCom);
    if (isLatest()) setFormulario({dsUrl, params: camposCom(token), onRecarregar});
  };
  return {folhaRef, formulario, abrir};
}
