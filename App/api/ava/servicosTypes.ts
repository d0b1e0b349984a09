import type {Codigo, DataHora, Texto} from '../types';

/** A service request in progress. */
export interface ServicoAndamento {
  idProtocolo?: number | null;
  numProtocolo?: Texto;
  solicitacao?: Codigo | null;
  servico?: Texto;
  /** "EM ANDAMENTO", "ENCERRADO", or empty for others. */
  sitProtocolo?: Texto;
  descricao?: Texto;
  /** Present once the student has rated the request. */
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

/** The contract to sign. The id has one of two names. */
export interface ContratoNew {
  /** The contract system's contract: its PDF comes in `base64`. */
  marelva?: boolean | null;
  base64?: Texto;
  id_contrato?: Codigo | null;
  ID_CONTRATO?: Codigo | null;
}

/** The contract that an access rule asks to accept. */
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
  /** "externa" for a student under age. */
  opAssinatura: 'interna' | 'externa';
  nomeSignatarios: string;
  emailSignatarios: string;
  cpfSignatarios: string;
  tipoDocumento: 'TBR_ALUNO_CONTRATO';
  sistema: 'Norvel';
  isMenorIdade: boolean;
}

/** An agreement whose slip still awaits payment. Two fields have one of two names. */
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

/** The typeable line under one of two names, or the text of a refusal. */
export interface LinhaDigitavel {
  ipte?: Texto;
  Linha_Digitavel?: Texto;
  mensagemDetalhada?: Texto;
  Mensagem?: Texto;
}

/** Certificate of a complementary activity. */
export interface CertificadoAtivCompl {
  idCertificado: Codigo;
  descricao?: Texto;
  data_inicio?: DataHora | null;
  data_fim?: DataHora | null;
  horas?: Codigo | null;
  dsGrupoSimulado?: Texto;
}

/** Address template of class files; the player fills the placeholders. */
export interface TemplateLink {
  dsLink?: Texto;
  dsLinkBackup?: Texto;
}

export interface AlteracaoSenha {
  senhaNova: string;
  senhaAtual: string;
}
