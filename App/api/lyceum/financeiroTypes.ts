import type {Codigo, DataHora, Texto} from '../types';

export interface ConsultaLinhaDigitavel {
  cdBoleto: Codigo;
  /** The person who has to pay the charge. */
  cdPessoa?: Codigo | null;
}

export interface CobrancaParaTotal {
  cobranca?: Codigo | null;
  codAluno: string;
  codResponsavelFinanceiro?: Codigo | null;
  valorDiferenca?: number | null;
  descricaoCobranca?: string;
}

/** `calculoValores` covers all charges of the request, the `cartao…` fields only the first one. */
export interface TotaisPagamento {
  calculoValores?: {valorFinalAcordo?: number | null} | null;
  cartaoValorOriginalDocumento?: number | null;
  cartaoEncargoDocumento?: number | null;
  cartaoDescontoDocumento?: number | null;
  /** The amount to pay, with surcharges and discount. */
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

/** The `permite…` fields are "S" or "N". */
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

export interface CartaoSalvoLyceum {
  id?: Codigo | null;
  final_cartao?: Codigo | null;
  /** Sent in a payment instead of the card's number. */
  token?: Texto;
  /** "S" until the card is removed. */
  ativo?: Texto;
}

export interface AutorizacaoDebitoCartao {
  id?: Codigo | null;
  id_cartao_salvo?: Codigo | null;
  /** "Mensalidade", "Acordo", "Servico" or "Outros". */
  processo?: Texto;
  /** "S" until the consent is withdrawn. */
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

export interface PedidoDePagamento {
  idPedidoPgtoGerado?: Codigo | null;
}

export interface StatusPedidoCartao {
  /** "Processando" until the payment is approved or refused. */
  status?: Texto;
  /** HTML. */
  texto?: Texto;
}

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
  /** The town's code. */
  srbCidade?: Codigo | null;
}
