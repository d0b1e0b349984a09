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

export interface SolicitacaoSae {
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

export interface FiltroSolicitacaoSae {
  cdAluno: string;
  cdSolicitacao: Texto;
  idStatus: number | null;
  /** The typed days as "yyyy-MM-ddTHH:mm:ss.000Z", but not converted to UTC. */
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
  listaAnexos: AnexoSolicitacaoSae[];
}

export interface UploadArquivoSae {
  codAluno: string;
  /** Base64 after "data:image/png;base64,", which the server expects for every kind of file. */
  file: string;
  nameFile: string;
  /** The file name's extension. */
  typeFile: string;
  sizeFile: number;
}

/** The file is in `fileInfo`. A `mensagem` without `arquivoBase64` tells why there is none. */
export interface DownloadSae {
  fileInfo?: {fileBase64?: Texto} | null;
  arquivoBase64?: Texto;
  mensagem?: Texto;
}

export interface AvaliacaoSolicitacaoSae {
  idSolicitacao: Codigo;
  /** From 1 to 5. */
  avaliacaoNecessidade: number;
  observacao: Texto;
}
