import {useEffect, useEffectEvent, useState} from 'react';

import type {Rascunho} from '../../../core/session/rascunhoDe';
import {useRetomada} from '../../../core/session/useRetomada';
import {texto} from './valores';

/** What was typed over a record and isn't saved yet. */
export interface Digitado<R extends object> {
  mudancas: Partial<R>;
  /** What the record held in the same fields. */
  antes: Partial<R>;
}

/** Where the phone keeps what was typed over a record, until the record is saved or given up. */
export interface RascunhoDoRegistro<R extends object> extends Rascunho<Digitado<R>> {
  /** Whether the server has what was typed as a record of its own, though no answer told so. */
  isGravado?: (digitado: R) => boolean;
}

const camposDe = <R extends object>(mudancas: Partial<R>) => Object.keys(mudancas) as (keyof R)[];

/**
 * What the student changes in a record. With `rascunho`, to be handed over once the record is there, it is found again
 * when the form opens the next time, unless the record was saved meanwhile, here or elsewhere.
 */
export function useMudancas<R extends object>(guardado: R, rascunho?: RascunhoDoRegistro<R>) {
  const [mudancas, setMudancas] = useState<Partial<R>>({});

  const gravar = useEffectEvent(() => {
    const campos = camposDe(mudancas);
    const antes = Object.fromEntries(campos.map(campo => [campo, guardado[campo]])) as Partial<R>;
    if (campos.length) rascunho?.gravar({mudancas, antes});
  });
  useEffect(() => gravar(), [mudancas]);

  useRetomada(rascunho, digitado => {
    if (!digitado) return;
    const {mudancas: digitadas, antes} = digitado;
    const flMudou = camposDe(digitadas).some(campo => texto(antes[campo]) !== texto(guardado[campo]));
    if (flMudou || rascunho?.isGravado?.({...guardado, ...digitadas})) {
      rascunho?.esquecer();
      setMudancas({});
    } else setMudancas(depois => ({...digitadas, ...depois}));
  });

  return [mudancas, setMudancas] as const;
}
