import {session} from '../../../../core/session/session';
import type {ArquivoDaResposta} from './vincularArquivos';

/** What the composer begins with. */
export interface Composicao {
  /** Of the own reply that is changed; none for a new one. */
  id?: number;
  dsTexto: string;
  arquivos?: ArquivoDaResposta[];
}

/** The answer of each topic that was begun but not sent: it outlives its page, and comes back with the topic. */
export const respostasNaoEnviadas = new Map<number, Composicao>();

session.onRaise(() => respostasNaoEnviadas.clear());
