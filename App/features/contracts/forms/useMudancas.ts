import {useEffect, useEffectEvent, useState} from 'react';

import type {Draft} from '@/core/session/draftOf';
import {useRestoredDraft} from '@/core/session/useRestoredDraft';
import {texto} from './valores';

export interface Digitado<R extends object> {
  mudancas: Partial<R>;
  antes: Partial<R>;
}

export interface RascunhoDoRegistro<R extends object> extends Draft<Digitado<R>> {
  /** Whether a save has arrived although its answer got lost. The draft is then deleted. */
  isGravado?: (digitado: R) => boolean;
}

const camposDe = <R extends object>(mudancas: Partial<R>) => Object.keys(mudancas) as (keyof R)[];

/** Pass `rascunho` only once the record has loaded: compared with an empty one, the draft would be lost. */
export function useMudancas<R extends object>(guardado: R, rascunho?: RascunhoDoRegistro<R>) {
  const [mudancas, setMudancas] = useState<Partial<R>>({});

  const gravar = useEffectEvent(() => {
    const campos = camposDe(mudancas);
    const antes = Object.fromEntries(campos.map(campo => [campo, guardado[campo]])) as Partial<R>;
    if (campos.length) rascunho?.save({mudancas, antes});
  });
  useEffect(() => gravar(), [mudancas]);

  useRestoredDraft(rascunho, digitado => {
    if (!digitado) return;
    const {mudancas: digitadas, antes} = digitado;
    const flMudou = camposDe(digitadas).some(campo => texto(antes[campo]) !== texto(guardado[campo]));
    if (flMudou || rascunho?.isGravado?.({...guardado, ...digitadas})) {
      rascunho?.forget();
      setMudancas({});
    } else setMudancas(depois => ({...digitadas, ...depois}));
  });

  return [mudancas, setMudancas] as const;
}
