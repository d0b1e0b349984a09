import {useRef, useState} from 'react';

import {useLatest} from '../../core/hooks/useLatest';
import type {BottomSheetRef} from '../sheets/SharedBottomSheetComponent';
import {tokenVigente} from './tokenVigente';

interface Formulario {
  dsUrl: string;
  params: Record<string, unknown>;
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
    if (isLatest()) setFormulario({dsUrl, params: camposCom(token)});
  };
  return {folhaRef, formulario, abrir};
}
