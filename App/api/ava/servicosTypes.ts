import type {Codigo, DataHora, Texto} from '../types';

export interface ServicoAndamento {
  idProtocolo?: number | null;
  numProtocolo?: Texto;
  solicitacao?: Codigo | null;
  servico?: Texto;
  /** "EM ANDAMENTO", "ENCERRADO", or empty for any other status. */
  sitProtocolo?: Texto;
  descricao?: Texto;
  /** Null until the student has rated the request. */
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

export interface ContratoNew {
  /** True if `base64` contains the PDF. Otherwise the app downloads the PDF by the contract's id. */
  marelva?: boolean | null;
  base64?: Texto;
  id_contrato?: Codigo | null;
  ID_CONTRATO?: Codigo | null;
}

/** Needs only the student's consent; `ContratoNew` needs a signature. */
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
  /** "externa" if the student is under age. */
  opAssinatura: 'interna' | 'externa';
  nomeSignatarios: string;
  emailSignatarios: string;
  cpfSignatarios: string;
  tipoDocumento: 'TBR_ALUNO_CONTRATO';
  sistema: 'Norvel';
  isMenorIdade: boolean;
}

/** Some answers have `codInscrito` and `numBoleto` in place of `cod_inscrito` and `nosso_numero`. */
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

/** The slip's digits are in `ipte` or in `Linha_Digitavel`. */
export interface LinhaDigitavel {
  ipte?: Texto;
  Linha_Digitavel?: Texto;
  mensagemDetalhada?: Texto;
  Mensagem?: Texto;
}

export interface CertificadoAtivCompl {
  idCertificado: Codigo;
  descricao?: Texto;
  data_inicio?: DataHora | null;
  data_fim?: DataHora | null;
  horas?: Codigo | null;
  dsGrupoSimulado?: Texto;
}

/** For `aulas conceituais` these addresses have gaps such as "[ID_AULA]", which the player fills. */
export interface TemplateLink {
  dsLink?: Texto;
  dsLinkBackup?: Texto;
}

export interface AlteracaoSenha {
  senhaNova: string;
  senhaAtual: string;
}
