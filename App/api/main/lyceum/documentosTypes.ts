import type {Codigo, DataHora, Texto} from '../../types';

export interface PaginaDocumentos<Linha> {
  listData?: Linha[];
  /** Counted from 1. */
  currentPage?: number;
  lastPage?: number;
}

export interface DocumentoAssinatura {
  documento?: Texto;
  status?: Texto;
  comentario?: Texto;
  dsHash?: Texto;
}

export interface HistoricoDocumentoAssinatura {
  data?: DataHora | null;
  comentario?: Texto;
}

export interface DocumentoAcademico {
  doc?: Texto;
  nome?: Texto;
  status?: Texto;
  aptoXerox?: unknown;
}

/** The server sends further fields, which the app sends back unchanged. */
export interface DadosResponsavel {
  nmComplResp?: Texto;
  dtNasc?: DataHora | null;
  nrCpf?: Texto;
  nrRg?: Texto;
  dtRgExp?: DataHora | null;
  dsRgEmissor?: Texto;
  nrTitEleitor?: Texto;
  nrDddFone?: Texto;
  nrFone?: Texto;
  nrDddCelular?: Texto;
  nrCelular?: Texto;
  dsEmail?: Texto;
  dsProfissao?: Texto;
  dsUf?: Texto;
  cdEndMunicipio?: Texto;
  dsEndereco?: Texto;
  nrEnd?: Texto;
  nrCep?: Texto;
  dsEndCompl?: Texto;
  dsBairro?: Texto;
}

/** The server sends further fields, which the app sends back unchanged. */
export interface DevedorSolidario {
  /** Missing until the server has saved the person. */
  idAlunoDevSolidario?: number;
  nmDevedor?: Texto;
  dtNascimento?: DataHora | null;
  dsNacionalidade?: Texto;
  dsEmail?: Texto;
  /** "F" or "M". */
  tpSexo?: Texto;
  dsEstadoCivil?: Texto;
  nmPais?: Texto;
  dsCpf?: Texto;
  dsRg?: Texto;
  dsOrgaoExp?: Texto;
  dsEstadoExp?: Texto;
  dsEstado?: Texto;
  dsMunicipio?: Texto;
  dsEndereco?: Texto;
  dsBairro?: Texto;
  nrResidencia?: Texto;
  dsCep?: Texto;
  dsComplemento?: Texto;
  nmConjuge?: Texto;
  dsEmailConjuge?: Texto;
  dsCpfConjuge?: Texto;
  dsRgConjuge?: Texto;
  dsOrgaoExpConjuge?: Texto;
  dsEstadoExpConjuge?: Texto;
}

export interface ErrosGravacao {
  errors?: {message?: string}[];
}

export interface DetalheSolicitacaoSae {
  solicitacao?: {
    descricaoArea?: Texto;
    descricaoAssunto?: Texto;
    legenda?: Texto;
    descricaoSolicitacao?: Texto;
  }[];
  atendimento?: AtendimentoSae[];
  comentarios?: {id: Codigo; dataComentario?: DataHora | null; comentario?: Texto}[];
  arquivos?: ArquivoSae[];
}

export interface AtendimentoSae {
  dataPrazo?: DataHora | null;
  descricaoStatus?: Texto;
  dataStatus?: DataHora | null;
  obs?: Texto;
  /** 6 means that the ticket is closed and can be rated. */
  idStatus?: number | null;
}

export interface ArquivoSae {
  id: Codigo;
  descricao?: Texto;
  /** The file's name or path. */
  caminho: string;
  tipoUsuario?: Texto;
}
