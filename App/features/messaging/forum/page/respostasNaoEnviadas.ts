import {session} from '@/core/session/session';
import type {ArquivoDaResposta} from './vincularArquivos';

export interface Composicao {
  /** Of the reply that is being edited. Undefined for a new one. */
  id?: number;
  dsTexto: string;
  arquivos?: ArquivoDaResposta[];
}

/** By the id of the topic. */
export const respostasNaoEnviadas = new Map<number, Composicao>();

session.onRaise(() => respostasNaoEnviadas.clear());
