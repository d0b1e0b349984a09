import type {Codigo, DataHora, Texto} from '../types';

/** A student's request to the university, for instance for a document or for a second date for an exam. */
export interface ServicoAndamento {
  idProtocolo?: number | null;
  numProtocolo?: Texto;
  solicitacao?: Codigo | null;
  servico?: Texto;
  /** "EM ANDAMENTO" (in progress), "ENCERRADO" (closed), or empty for any other status. */
  sitProtocolo?: Texto;
  descricao?: Texto;
  /** Only set if the student has rated how the university handled the request. */
  satisfacao?: unknown;
  sistema?: Texto;
}

export interface AvaliacaoServico {
  ID_SOLICITACAO: Codigo | null;
  VL_PERG_1: number | null;
  VL_PERG_2: number | null;
  OBSERVACAO: Texto;
  TP_SISTEMA: Texto;
}

/** The contract that the student has to sign. Its id is either in `id_contrato` or in `ID_CONTRATO`. */
export interface ContratoNew {
  /**
   * True if the contract comes from the new contract system. Only then `base64` contains its PDF. Otherwise the app
   * gets the PDF from the old system.
   */
  marelva?: boolean | null;
  base64?: Texto;
  id_contrato?: Codigo | null;
  ID_CONTRATO?: Codigo | null;
}

/**
 * A contract that the student only has to accept, without signing it. The server demands this from some students
 * before they can use the app (access rule "ACEITE_CONTRATO").
 */
export interface Contrato {
  ID_CONTRATO: Codigo;
  ANO?: Codigo | null;
  PERIODO?: Codigo | null;
  CURSO?: Texto;
}

export interface AceiteContrato {
  id_contrato: Codigo;
  ano?: Codigo | null;
  periodo?: Codigo | null;
  curso?: Texto;
  dir_imagem: string;
  aceito: 'S';
}

export interface AssinaturaContrato {
  tipoArquivo: 'pdf';
  tipoAssinatura: 'Eletronica';
  geolocal: '';
  /** "externa" for students under age, "interna" for all others. */
  opAssinatura: 'interna' | 'externa';
  nomeSignatarios: string;
  emailSignatarios: string;
  cpfSignatarios: string;
  tipoDocumento: 'TBR_ALUNO_CONTRATO';
  sistema: 'Norvel';
  isMenorIdade: boolean;
}

/**
 * An agreement about overdue debts. The server lists it until the student has paid it. Some answers write
 * `cod_inscrito` and `nosso_numero`, others `codInscrito` and `numBoleto` for the same values.
 */
export interface AcordoGerado {
  id: Codigo;
  descricao?: Texto;
  valor?: Codigo | null;
  vencimento?: Texto;
  cod_inscrito?: Codigo | null;
  codInscrito?: Codigo | null;
  nosso_numero?: Codigo | null;
  numBoleto?: Codigo | null;
  tipoBoleto?: Codigo | null;
  tipoPagamento?: Codigo | null;
  aluno?: Texto;
}

/**
 * The digits that a person types in to pay a bank slip. They are in `ipte` or in `Linha_Digitavel`. If the server
 * refuses to give them, `mensagemDetalhada` or `Mensagem` tells why.
 */
export interface LinhaDigitavel {
  ipte?: Texto;
  Linha_Digitavel?: Texto;
  mensagemDetalhada?: Texto;
  Mensagem?: Texto;
}

/** The certificate of an extracurricular activity, whose hours count towards the degree. */
export interface CertificadoAtivCompl {
  idCertificado: Codigo;
  descricao?: Texto;
  data_inicio?: DataHora | null;
  data_fim?: DataHora | null;
  horas?: Codigo | null;
  dsGrupoSimulado?: Texto;
}

/**
 * Address patterns for the video files of a class. The player replaces the placeholders in them by the class's id and
 * the file's name.
 */
export interface TemplateLink {
  dsLink?: Texto;
  dsLinkBackup?: Texto;
}

export interface AlteracaoSenha {
  senhaNova: string;
  senhaAtual: string;
}
