import {session} from '../../../../core/session/session';
import type {ArquivoDaMensagem} from '../useAnexo';

/** What the student has begun to write in a conversation. It outlives the conversation's page. */
interface Rascunho {
  texto: string;
  arquivos: ArquivoDaMensagem[];
  /** A message of which nobody knows whether it arrived, with the messages known before it. */
  incerta?: {chave: string; conhecidas: Set<number>};
}

const rascunhos = new Map<number, Rascunho>();
session.onRaise(() => rascunhos.clear());

export const lerRascunho = (idConversa: number): Rascunho =>
  rascunhos.get(idConversa) ?? {texto: '', arquivos: []};

export const mudarRascunho = (idConversa: number, mudanca: Partial<Rascunho>): void =>
  void rascunhos.set(idConversa, {...lerRascunho(idConversa), ...mudanca});
