import {useEffect, useEffectEvent, useState} from 'react';

import type {Draft} from '@/core/session/draftOf';
import {useRestoredDraft} from '@/core/session/useRestoredDraft';
import {texto} from './valores';

/** What the student has typed into a form and not saved yet. */
export interface Digitado<R extends object> {
  mudancas: Partial<R>;
  /** The values that the record had in these fields before the student changed them. */
  antes: Partial<R>;
}

/** The draft of a form, kept on the phone until the student saves the record or gives up the changes. */
export interface RascunhoDoRegistro<R extends object> extends Draft<Digitado<R>> {
  /**
   * Whether the server already has a record with the typed data: a save can succeed although its answer gets lost.
   * The draft is then deleted instead of restored.
   */
  isGravado?: (digitado: R) => boolean;
}

const camposDe = <R extends object>(mudancas: Partial<R>) => Object.keys(mudancas) as (keyof R)[];

/**
 * Keeps the student's changes to a record. With `rascunho` the changes are also stored on the phone and restored when
 * the form opens again, unless the record has changed on the server meanwhile. Pass `rascunho` only once the record
 * has loaded.
 */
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
