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

/** A ticket as it is listed. */
export interface SolicitacaoSae {
  /** The protocol number. */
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

/** A search; an empty filter is null. */
export interface FiltroSolicitacaoSae {
  cdAluno: string;
  cdSolicitacao: Texto;
  idStatus: number | null;
  /** "yyyy-MM-ddT00:00:00.000Z" and "yyyy-MM-ddT23:59:59.000Z" of the days as typed. */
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
  /** Newest first. */
  listaAnexos: AnexoSolicitacaoSae[];
}

export interface UploadArquivoSae {
  codAluno: string;
  /** "data:image/png;base64," and the bytes in Base64, whatever the kind of file. */
  file: string;
  nameFile: string;
  /** The extension. */
  typeFile: string;
  sizeFile: number;
}

/** The file's bytes in Base64, or the reason why there are none. */
export interface DownloadSae {
  fileInfo?: {fileBase64?: Texto} | null;
  arquivoBase64?: Texto;
  mensagem?: Texto;
}

export interface AvaliacaoSolicitacaoSae {
  idSolicitacao: Codigo;
  /** Stars, 1 to 5. */
  avaliacaoNecessidade: number;
  observacao: Texto;
}
