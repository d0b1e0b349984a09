import type {DataHora, Texto} from '../types';
import type {CentralAnexo} from './anexosTypes';

interface Referencia {
  id: number;
}

/** A page of a list. */
export interface PaginaForum<Linha> {
  listData?: Linha[];
  totalRegisters?: number;
}

export interface AutorForum {
  cdUsuario?: Texto;
  nmUsuario?: Texto;
}

/** The link between a stored file and a topic or a post. */
export interface AnexoForum extends Referencia {
  idCentralArquivo: CentralAnexo;
}

/** A grading period: what a reply posted in it is worth, in per cent. */
export interface PrazoTopico extends Referencia {
  nrPorcentagem?: number | null;
  dtDataFinal?: DataHora | null;
}

export interface Topico extends Referencia {
  dsTema?: Texto;
  /** HTML. */
  dsMensagem?: Texto;
  cdUsuario?: AutorForum | null;
  dhInsert?: DataHora | null;
  /** null keeps the topic open whatever its periods say. */
  dtInicial?: DataHora | null;
  /** Replies may carry files. */
  flAnexo?: boolean | null;
  prazoTopicoList?: PrazoTopico[] | null;
  topicoAnexoList?: AnexoForum[] | null;
}

export interface Forum extends Referencia {
  nmForum?: Texto;
  /** Its topics accept replies. */
  flResposta?: boolean | null;
  /** Size limit of one file, in megabytes. */
  nrTamanhoAnexo?: number | null;
  topicoList?: Topico[] | null;
}

/** A post of a topic: a reply, or with `idRespostaPai` a comment on one. */
export interface RespostaTopico extends Referencia {
  /** HTML. */
  dsTexto?: Texto;
  idRespostaPai?: number | null;
  cdUsuario?: AutorForum | null;
  dhInsert?: DataHora | null;
  nrCurtida?: number | null;
  /** The student's own like, and his own pin. */
  idRespostaCurtida?: (Referencia & {cdUsuario?: Texto}) | null;
  idRespostaMarcado?: (Referencia & {cdUsuario?: Texto}) | null;
  respostaList?: RespostaTopico[] | null;
  respostaAnexoList?: AnexoForum[] | null;
  idRespostaNota?: {nrNota?: number | null} | null;
  notaCalculada?: number | null;
}

export interface NovaRespostaTopico {
  idTopico: number;
  /** HTML. */
  dsTexto: string;
  idRespostaPai?: number | null;
}

export interface MarcaResposta {
  idResposta: Referencia;
}

export interface VinculoAnexo extends MarcaResposta {
  idCentralArquivo: {id: CentralAnexo['id']};
}

export interface ConsultaForum {
  cdShortname: string;
  /** Empty in the forum list. */
  legenda: string;
  /** From 1. */
  page: number;
  offSet: number;
  categorias: 'FORUM' | 'SALA_CAFE';
}

export interface ConsultaTopico {
  idTopico: number;
  /** From 1. */
  page: number;
  offSet: number;
}
