import type {Codigo, DataHora, Texto} from '../types';

export interface AreaSae {
  idArea: number;
  descricao: string;
}

export interface AssuntoSae {
  idAssunto: number;
  descricao: string;
}

export interface StatusSae {
  idStatus: number;
  descricao: string;
}

/** A ticket in the list of the student's tickets. */
export interface SolicitacaoSae {
  /** The ticket's protocol number. */
  idSolicitacao: Codigo;
  statusSolicitacao?: Texto;
  descricao?: Texto;
  dataSolicitacao?: DataHora | null;
  dataAtualizacao?: DataHora | null;
  observacao?: Texto;
}

export interface ListaSolicitacoesSae {
  listaSolicitacao?: SolicitacaoSae[];
  nome?: Texto;
  possuiSolicitacao?: boolean | null;
}

/** A search for tickets. Fields that the student left empty are null. */
export interface FiltroSolicitacaoSae {
  cdAluno: string;
  cdSolicitacao: Texto;
  idStatus: number | null;
  /**
   * The first and the last day of the search. `dataInicial` is sent as "yyyy-MM-ddT00:00:00.000Z", `dataFinal` as
   * "yyyy-MM-ddT23:59:59.000Z". The "Z" usually marks UTC, but here the days are those that the student typed,
   * without any conversion.
   */
  dataInicial: Texto;
  dataFinal: Texto;
  assunto: number | null;
}

export interface AnexoSolicitacaoSae {
  descricaoAnexo: string;
  adicionadoPor: string;
  anexo: {name: string; type: string; size: number};
}

export interface NovaSolicitacaoSae {
  cdAluno: string;
  idArea: number;
  area: string;
  idAssunto: number;
  assunto: string;
  descricaoSolicitacao: string;
  /** The files of the ticket, the newest one first. */
  listaAnexos: AnexoSolicitacaoSae[];
}

export interface UploadArquivoSae {
  codAluno: string;
  /**
   * The file in Base64, preceded by "data:image/png;base64,". The server expects this prefix for every kind of file.
   */
  file: string;
  nameFile: string;
  /** The file name's extension. */
  typeFile: string;
  sizeFile: number;
}

/**
 * The answer to a download. The file is in one of the first two fields, in Base64. If there is no file, `mensagem`
 * tells why.
 */
export interface DownloadSae {
  fileInfo?: {fileBase64?: Texto} | null;
  arquivoBase64?: Texto;
  mensagem?: Texto;
}

export interface AvaliacaoSolicitacaoSae {
  idSolicitacao: Codigo;
  /** The number of stars, from 1 to 5. */
  avaliacaoNecessidade: number;
  observacao: Texto;
}
