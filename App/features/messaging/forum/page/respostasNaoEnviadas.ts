import {session} from '@/core/session/session';
import type {ArquivoDaResposta} from './vincularArquivos';

/** What the composer contains when it starts. The composer is the field in which the student answers a topic. */
export interface Composicao {
  /** The id of the reply that the student is editing. Undefined for a new reply. */
  id?: number;
  dsTexto: string;
  arquivos?: ArquivoDaResposta[];
}

/**
 * The answers that the student has begun but not sent, by the id of the topic. An answer is kept when the student
 * leaves the topic, and is restored when they return.
 */
export const respostasNaoEnviadas = new Map<number, Composicao>();

session.onRaise(() => respostasNaoEnviadas.clear());
