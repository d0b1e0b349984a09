import type {Codigo, DataHora, Texto} from '../types';

export interface ConsultaMensagens {
  mediador: boolean;
  startIndex: number;
  /** Up to which row; each further page asks again for everything before it. */
  pageOffset: number;
  aba: string;
  novasPrimeiro: boolean;
  /** Left out when read conversations are wanted too. */
  notReadOnly?: true;
}

/** A conversation as it is listed. */
export interface Conversa {
  id: number;
  /** "ATIVA", "AVISO" or "HISTORICO". */
  aba?: Texto;
  nmDestinatario?: Texto;
  nmCategoria?: Texto;
  dtTexto?: DataHora | null;
  /** Messages not read yet. */
  nLida?: number | null;
  solicitaFinalizar?: boolean | null;
}

/** A message, or the element that carries the conversation's closing state. */
export interface MensagemConversa {
  id: number;
  /** HTML. */
  text?: Texto;
  date?: DataHora | null;
  /** The day it belongs to. */
  group?: DataHora | null;
  cdUser?: Texto;
  /** "finaliza" marks the closing state. */
  tipo?: Texto;
  finaliza?: boolean | null;
  finalizada?: boolean | null;
  idCentralAnexo?: Codigo | null;
  nmOriginalArquivo?: Texto;
  flAudioExpirado?: boolean | null;
}

interface AnexoMensagem {
  idCentralAnexo?: Codigo;
  nmOriginalArquivo?: string;
}

export interface NovaMensagem extends AnexoMensagem {
  text: string;
}

export interface NovaConversaMediador extends AnexoMensagem {
  lote: false;
  listaDestinatario: {codigo: string; nome: string; tipo: 'ALUNO'}[];
  idCategoria: Codigo;
  nmUrlVideo?: string;
  dhTempoInicioVideo?: Texto;
  dhTempoFimVideo?: Texto;
  /** HTML. */
  texto: string;
}

export interface FinalizacaoAtendimento {
  id: Codigo;
  mediador: false;
  /** true closes the conversation, false goes on with it. */
  finaliza: boolean;
  /** Ratings from 1 to 5, when closing. */
  nota?: number;
  nota2?: number;
}

export interface CategoriaCombo {
  id: Codigo;
  nmCategoria: string;
  flUrlVideo?: boolean | null;
  flTempoVideo?: boolean | null;
}
