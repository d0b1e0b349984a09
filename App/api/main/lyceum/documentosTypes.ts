import type {Codigo, DataHora, Texto} from '../../types';

/** Pages are counted from 1. */
export interface PaginaDocumentos<Linha> {
  listData?: Linha[];
  currentPage?: number;
  lastPage?: number;
}

export interface DocumentoAssinatura {
  documento?: Texto;
  /** As the server words it. */
  status?: Texto;
  comentario?: Texto;
  dsHash?: Texto;
}

export interface HistoricoDocumentoAssinatura {
  data?: DataHora | null;
  comentario?: Texto;
}

/** A document that the student must deliver. */
export interface DocumentoAcademico {
  doc?: Texto;
  nome?: Texto;
  status?: Texto;
  aptoXerox?: unknown;
}

/** The legal guardian of a student under age. Further fields travel back unchanged. */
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

/** A joint debtor. Further fields travel back unchanged. */
export interface DevedorSolidario {
  /** Absent for a new one. */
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

/** Why a record was not saved. */
export interface ErrosGravacao {
  errors?: {message?: string}[];
}

/** A request at the service desk. */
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
  /** At 6 the request can be rated. */
  idStatus?: number | null;
}

/** An attachment of the request. */
export interface ArquivoSae {
  id: Codigo;
  descricao?: Texto;
  /** The file's name or path. */
  caminho: string;
  tipoUsuario?: Texto;
}
