import type {Codigo, DataHora, Texto} from '../../types';

/** One page of a list of documents. Pages are counted from 1. */
export interface PaginaDocumentos<Linha> {
  listData?: Linha[];
  currentPage?: number;
  lastPage?: number;
}

export interface DocumentoAssinatura {
  documento?: Texto;
  /** The document's status as the server calls it, for instance "Assinado". */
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

/**
 * The legal guardian of a student under age. The server sends further fields, and the app sends them back unchanged
 * when the student saves the record.
 */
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

/**
 * A joint debtor: a person who also has to pay the student's debts. The server sends further fields, and the app
 * sends them back unchanged when the student saves the record.
 */
export interface DevedorSolidario {
  /** Missing if the server hasn't saved this person yet. */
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

/** A ticket at the support desk, with the answers and files that belong to it. */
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
  /** If this is 6, the ticket is closed and the student can rate it. */
  idStatus?: number | null;
}

/** A file that is attached to the ticket. */
export interface ArquivoSae {
  id: Codigo;
  descricao?: Texto;
  /** The file's name or path. */
  caminho: string;
  tipoUsuario?: Texto;
}
