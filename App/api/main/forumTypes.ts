import type {DataHora, Texto} from '../types';
import type {CentralAnexo} from './anexosTypes';

interface Referencia {
  id: number;
}

/** One page of a list, and the number of rows in the whole list. */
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

/** A period of a graded topic. `nrPorcentagem` tells how much a reply in this period is worth, in per cent. */
export interface PrazoTopico extends Referencia {
  nrPorcentagem?: number | null;
  dtDataFinal?: DataHora | null;
}

export interface Topico extends Referencia {
  dsTema?: Texto;
  /** The text is HTML. */
  dsMensagem?: Texto;
  cdUsuario?: AutorForum | null;
  dhInsert?: DataHora | null;
  /** If this is null, the topic accepts replies at any time, whatever `prazoTopicoList` says. */
  dtInicial?: DataHora | null;
  /** Whether students may attach files to their replies. */
  flAnexo?: boolean | null;
  prazoTopicoList?: PrazoTopico[] | null;
  topicoAnexoList?: AnexoForum[] | null;
}

export interface Forum extends Referencia {
  nmForum?: Texto;
  /** Whether students may reply to the forum's topics. */
  flResposta?: boolean | null;
  /** Size limit of one file, in megabytes. */
  nrTamanhoAnexo?: number | null;
  topicoList?: Topico[] | null;
}

/** A post of a topic. With `idRespostaPai` it is a comment on another post, otherwise a reply to the topic. */
export interface RespostaTopico extends Referencia {
  /** The text is HTML. */
  dsTexto?: Texto;
  idRespostaPai?: number | null;
  cdUsuario?: AutorForum | null;
  dhInsert?: DataHora | null;
  nrCurtida?: number | null;
  /**
   * `idRespostaCurtida` is set if the student has liked the post, `idRespostaMarcado` if the student has pinned it.
   */
  idRespostaCurtida?: (Referencia & {cdUsuario?: Texto}) | null;
  idRespostaMarcado?: (Referencia & {cdUsuario?: Texto}) | null;
  respostaList?: RespostaTopico[] | null;
  respostaAnexoList?: AnexoForum[] | null;
  idRespostaNota?: {nrNota?: number | null} | null;
  notaCalculada?: number | null;
}

export interface NovaRespostaTopico {
  idTopico: number;
  /** The text is HTML. */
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
  /** The app always sends an empty text. */
  legenda: string;
  /** The first page is 1. */
  page: number;
  offSet: number;
  categorias: 'FORUM' | 'SALA_CAFE';
}

export interface ConsultaTopico {
  idTopico: number;
  /** The first page is 1. */
  page: number;
  offSet: number;
}
