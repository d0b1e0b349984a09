import type {DataHora, Texto} from '../types';
import type {CentralAnexo} from './anexosTypes';

interface Referencia {
  id: number;
}

export interface PaginaForum<Linha> {
  listData?: Linha[];
  totalRegisters?: number;
}

interface AutorForum {
  cdUsuario?: Texto;
  nmUsuario?: Texto;
}

export interface AnexoForum extends Referencia {
  idCentralArquivo: CentralAnexo;
}

export interface PrazoTopico extends Referencia {
  /** How much of the grade a reply in this period can get, in per cent. */
  nrPorcentagem?: number | null;
  dtDataFinal?: DataHora | null;
}

export interface Topico extends Referencia {
  dsTema?: Texto;
  /** HTML. */
  dsMensagem?: Texto;
  cdUsuario?: AutorForum | null;
  dhInsert?: DataHora | null;
  /** If this is null, the topic accepts replies at any time, whatever `prazoTopicoList` says. */
  dtInicial?: DataHora | null;
  /** Whether replies may have files. */
  flAnexo?: boolean | null;
  prazoTopicoList?: PrazoTopico[] | null;
  topicoAnexoList?: AnexoForum[] | null;
}

export interface Forum extends Referencia {
  nmForum?: Texto;
  /** Whether students may reply. */
  flResposta?: boolean | null;
  /** For one file, in megabytes. */
  nrTamanhoAnexo?: number | null;
  topicoList?: Topico[] | null;
}

export interface RespostaTopico extends Referencia {
  /** Typed by a person, so `HtmlView` needs `typedBy`. */
  dsTexto?: Texto;
  /** Only set for a comment on another post. */
  idRespostaPai?: number | null;
  cdUsuario?: AutorForum | null;
  dhInsert?: DataHora | null;
  nrCurtida?: number | null;
  /** Set if the student has liked the post. */
  idRespostaCurtida?: (Referencia & {cdUsuario?: Texto}) | null;
  /** Set if the student has pinned the post. */
  idRespostaMarcado?: (Referencia & {cdUsuario?: Texto}) | null;
  respostaList?: RespostaTopico[] | null;
  respostaAnexoList?: AnexoForum[] | null;
  idRespostaNota?: {nrNota?: number | null} | null;
  notaCalculada?: number | null;
}

export interface NovaRespostaTopico {
  idTopico: number;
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
  legenda: string;
  /** Counted from 1. */
  page: number;
  offSet: number;
  categorias: 'FORUM' | 'SALA_CAFE';
}

export interface ConsultaTopico {
  idTopico: number;
  /** Counted from 1. */
  page: number;
  offSet: number;
}
