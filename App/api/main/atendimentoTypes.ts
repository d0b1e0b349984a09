import type {Codigo, DataHora, Texto} from '../types';

export interface ConsultaMensagens {
  mediador: boolean;
  startIndex: number;
  /**
   * How many conversations the server sends, counted from the first one. To get the second page, the app asks for
   * both pages together.
   */
  pageOffset: number;
  aba: string;
  novasPrimeiro: boolean;
  /** Set this to get only conversations with unread messages. */
  notReadOnly?: true;
}

/** A conversation in the list of the student's conversations. */
export interface Conversa {
  id: number;
  /** The tab that lists the conversation: "ATIVA", "AVISO" or "HISTORICO". */
  aba?: Texto;
  nmDestinatario?: Texto;
  nmCategoria?: Texto;
  dtTexto?: DataHora | null;
  /** The number of unread messages (`não lidas`). */
  nLida?: number | null;
  solicitaFinalizar?: boolean | null;
}

/**
 * An element of a conversation. Most elements are messages. An element with the `tipo` "finaliza" is no message, but
 * tells whether the conversation is closed.
 */
export interface MensagemConversa {
  id: number;
  /** The text is HTML. */
  text?: Texto;
  date?: DataHora | null;
  /** The day under which the message is listed. */
  group?: DataHora | null;
  cdUser?: Texto;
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
  /** The text is HTML. */
  texto: string;
}

export interface FinalizacaoAtendimento {
  id: Codigo;
  mediador: false;
  /** true closes the conversation, false goes on with it. */
  finaliza: boolean;
  /** The student's ratings from 1 to 5. Only sent when the student closes the conversation. */
  nota?: number;
  nota2?: number;
}

export interface CategoriaCombo {
  id: Codigo;
  nmCategoria: string;
  flUrlVideo?: boolean | null;
  flTempoVideo?: boolean | null;
}
