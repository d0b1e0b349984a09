import type {Codigo, DataHora, Texto} from '../types';

export interface ConsultaMensagens {
  mediador: boolean;
  startIndex: number;
  /** Counted from the first conversation: for the second page the app asks for both pages together. */
  pageOffset: number;
  aba: string;
  novasPrimeiro: boolean;
  /** Only conversations with unread messages. */
  notReadOnly?: true;
}

export interface Conversa {
  id: number;
  /** "ATIVA", "AVISO" or "HISTORICO". */
  aba?: Texto;
  nmDestinatario?: Texto;
  nmCategoria?: Texto;
  dtTexto?: DataHora | null;
  /** The number of unread messages. */
  nLida?: number | null;
  solicitaFinalizar?: boolean | null;
}

/** With the `tipo` "finaliza" it is no message, but tells whether the conversation is closed or is to be. */
export interface MensagemConversa {
  id: number;
  /** Typed by a person, so `HtmlView` needs `typedBy`. */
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
  /** HTML. */
  texto: string;
}

export interface FinalizacaoAtendimento {
  id: Codigo;
  mediador: false;
  /** False keeps the conversation open. */
  finaliza: boolean;
  /** From 1 to 5, like `nota2`. Only sent to close the conversation. */
  nota?: number;
  nota2?: number;
}

export interface CategoriaCombo {
  id: Codigo;
  nmCategoria: string;
  flUrlVideo?: boolean | null;
  flTempoVideo?: boolean | null;
}
