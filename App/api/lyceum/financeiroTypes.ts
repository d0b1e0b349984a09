import type {Codigo, DataHora, Texto} from '../types';

export interface ConsultaLinhaDigitavel {
  cdBoleto: Codigo;
  /** The person who is responsible for paying the charge. */
  cdPessoa?: Codigo | null;
}

export interface CobrancaParaTotal {
  cobranca?: Codigo | null;
  codAluno: string;
  codResponsavelFinanceiro?: Codigo | null;
  valorDiferenca?: number | null;
  descricaoCobranca?: string;
}

/**
 * What the given charges cost at the moment. `calculoValores` has the total of all charges and is used for Pix. The
 * fields that begin with `cartao` are used for a payment by card, which pays only the first charge.
 */
export interface TotaisPagamento {
  calculoValores?: {valorFinalAcordo?: number | null} | null;
  cartaoValorOriginalDocumento?: number | null;
  cartaoEncargoDocumento?: number | null;
  cartaoDescontoDocumento?: number | null;
  /** The amount that the student has to pay by card. */
  cartaoValorDocumento?: number | null;
  cartaoCodRespFinan?: Codigo | null;
  cartaoCodAluno?: Codigo | null;
  cartaoItensCobrancas?: ItemCobranca[] | null;
  dataCalculoValor?: DataHora | null;
  origem?: Texto;
}

export interface ItemCobranca {
  cobranca?: Codigo | null;
  numCobranca?: Codigo | null;
  possuiParcelasAcordo?: boolean | null;
}

/** Why a request was refused, in words for the student. */
export interface RecusaDetalhada {
  mensagemDetalhada?: Texto;
}

export interface SolicitacaoPix {
  candidato: null;
  concurso: null;
  codPessoaLogada?: Codigo | null;
  listaDeCobrancas: (Codigo | null | undefined)[];
  valorTotal?: number | null;
}

export interface PixLyceum {
  payload?: Texto;
}

/** What the app's card form may offer to the student. "S" means yes. */
export interface ConfiguracaoCartao {
  permiteSalvarCartao?: Texto;
  permiteDebAutMensalidade?: Texto;
  permiteDebAutAcordo?: Texto;
  permiteDebAutServico?: Texto;
  permiteDebAutOutros?: Texto;
  textoDebAutMensalidade?: Texto;
  textoDebAutAcordo?: Texto;
  textoDebAutServico?: Texto;
  textoDebAutOutros?: Texto;
}

/** A card that the student saved during an earlier payment. */
export interface CartaoSalvoLyceum {
  id?: Codigo | null;
  final_cartao?: Codigo | null;
  /** Sent in a payment instead of the card's number. */
  token?: Texto;
  /** "S" while the card is saved. */
  ativo?: Texto;
}

/** The student's consent that a saved card automatically pays all charges of one kind. */
export interface AutorizacaoDebitoCartao {
  id?: Codigo | null;
  id_cartao_salvo?: Codigo | null;
  /** The kind of charge: "Mensalidade", "Acordo", "Servico" or "Outros". */
  processo?: Texto;
  /** "S" while the consent is valid. */
  ativo?: Texto;
}

export interface PagamentoComCartao {
  usarEnderecoRespFinanceiro: boolean;
  autorizaDebAutMensalidade?: boolean;
  salvarCartao?: boolean;
  numCartao?: string;
  nrValidade?: string;
  cvc2?: string;
  nomePortador?: string;
  docPortadorCartao?: string;
  email?: string;
  mesValidadeCartao?: string;
  anoValidadeCartao?: string;
  parcelas: string;
  valorDocumento?: number | null;
  codPessoaLogada?: Codigo | null;
  deviceFingerPrint?: Texto;
  dataCalculoValor?: DataHora | null;
  origem?: Texto;
  itensCobrancaTD: {
    cobranca?: Codigo | null;
    descricao: string;
    valorCobrancaAPagar?: number | null;
    numCobranca: Codigo | null;
  }[];
  bairro?: string;
  cidade?: Texto;
  estado?: Texto;
  pais?: Texto;
  endereco?: string;
  complemento?: string;
  enderecoNumero?: string;
  cep?: string;
  token?: Texto;
}

/** The answer to a card payment: a number with which the app can ask whether the payment was approved. */
export interface PedidoDePagamento {
  idPedidoPgtoGerado?: Codigo | null;
}

export interface StatusPedidoCartao {
  /** "Processando" until the payment is approved or refused. */
  status?: Texto;
  /** The text is HTML. */
  texto?: Texto;
}

/** The address of the person who is responsible for paying the student's charges. */
export interface ResponsavelFinanceiro {
  end_pais?: Texto;
  cep?: Codigo | null;
  endereco?: Texto;
  end_num?: Codigo | null;
  end_compl?: Texto;
  uf_municipio_end?: Texto;
  nome_end_municipio?: Texto;
  bairro?: Texto;
}

export interface Pais {
  pais?: Codigo | null;
  nome?: Texto;
}

export interface Uf {
  uf?: Texto;
}

export interface Municipio {
  municipio?: Codigo | null;
  nome?: Texto;
}

export interface EnderecoDoCep {
  txbLogradouro?: Texto;
  txbBairro?: Texto;
  ufSigla?: Texto;
  /** The code of the town. */
  srbCidade?: Codigo | null;
}
