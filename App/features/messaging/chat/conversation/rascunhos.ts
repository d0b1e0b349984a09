/*
 * Keeps unsent text and files per conversation outside the components, so they outlive the screen.
 */
import {useSyncExternalStore} from 'react';

import {createValue} from '@/core/basics/createValue';
import {session} from '@/core/session/session';
import type {ArquivoDaMensagem} from '../useAnexo';

interface Rascunho {
  texto: string;
  arquivos: ArquivoDaMensagem[];
  /** Serves as the text field's `key`, so that an empty field follows each sent message. */
  nrEnviadas: number;
}

const vazio = (nrEnviadas = 0): Rascunho => ({texto: '', arquivos: [], nrEnviadas});

/**
 * When the session signals, each draft is replaced by undefined, which `lerRascunho` reads as an
 * empty one.
 */
const rascunhos = createValue<Record<number, Rascunho | undefined>>({});
session.onRaise(() =>
  rascunhos.change(todos => Object.fromEntries(Object.keys(todos).map(id => [id, undefined]))),
);

export const lerRascunho = (idConversa: number): Rascunho => rascunhos.get()[idConversa] ?? vazio();

export const mudarRascunho = (idConversa: number, mudanca: Partial<Rascunho>): void =>
  rascunhos.change({[idConversa]: {...lerRascunho(idConversa), ...mudanca}});

/**
 * Raises the count while emptying: after two sent messages, the new draft holds no text, no files
 * and 3.
 */
export const esvaziarRascunho = (idConversa: number): void =>
  mudarRascunho(idConversa, vazio(lerRascunho(idConversa).nrEnviadas + 1));

/**
 * The snapshot is a number because `lerRascunho` may build a new object per call; typing leaves it
 * equal and causes no render here.
 */
export const useNrEnviadas = (idConversa: number): number =>
  useSyncExternalStore(rascunhos.listen, () => lerRascunho(idConversa).nrEnviadas);
