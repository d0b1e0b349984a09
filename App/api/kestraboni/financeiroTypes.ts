import type {Codigo, Texto} from '../types';

/**
 * The reason why NuPay, a payment service, has refused a payment or its authorisation. Some endpoints send it as a
 * text, others as a record.
 */
export type MensagemNuPay = Texto | {code?: Texto; message?: Texto};

export interface PixKestraboni {
  qrCode?: Texto;
  valuePaid?: number | string | null;
}

/**
 * The digits that a person types in to pay a bank slip. If the server refuses to give them, `mensagemDetalhada` or
 * `Mensagem` tells why.
 */
export interface LinhaKestraboni {
  line?: Texto;
  mensagemDetalhada?: Texto;
  Mensagem?: Texto;
}

/**
 * The fields that every NuPay request has. `service` is always 1, which some endpoints expect as a number and others
 * as a text.
 */
interface AlunoNuPay<Servico> {
  student: string;
  service: Servico;
}

export interface SolicitacaoNuPay extends AlunoNuPay<1> {
  type: 'app';
  redirect_uri: string;
}

export interface RespostaSolicitacaoNuPay {
  requested_authorization?: unknown;
  success?: boolean | null;
  /** The address that opens the bank's app. */
  redirect_uri?: Texto;
  message?: MensagemNuPay;
}

export interface StatusNuPay {
  /**
   * For an authorisation: "authorized", "requested_authorization" or "error". For a payment it can be one of these,
   * too, or "pending", "paid" or "cancelled".
   */
  status?: Texto;
  message?: MensagemNuPay;
}

export interface ConsultaCondicoesNuPay extends AlunoNuPay<1> {
  amount: number;
  head_office?: Codigo;
  /**
   * What the student pays for: "M" monthly fees, "S" paid requests to the university (`serviços`), "R" renegotiated
   * debts.
   */
  class?: 'M' | 'S' | 'R';
  titles: Codigo[];
}

export interface ParcelasNuPay {
  quantity: number;
  /** The amount of one instalment. */
  amount: number;
}

export interface CondicaoPagamentoNuPay {
  /** "debit", "credit" or "credit_with_additional_limit". */
  type: string;
  amount?: number | null;
  installmentPlans?: ParcelasNuPay[] | null;
  additionalLimitMessage?: Texto;
}

export interface PagamentoNuPay extends AlunoNuPay<1> {
  head_office?: Codigo;
  method_type: string;
  installments: number;
  amount: number;
  titles: string[];
}

export interface RespostaPagamentoNuPay {
  /** Identifies the payment when the app asks for its status. */
  code?: Codigo | null;
  message?: MensagemNuPay;
}

/**
 * What a charge is for: "M" a monthly fee, "R" a renegotiated debt, "S" a paid request to the university (`serviço`).
 */
export type TipoTitulo = 'M' | 'R' | 'S';

/** A bank account from which charges are paid by automatic Pix. */
export interface CofrePixAutomatico {
  id?: Codigo | null;
  banco?: Texto;
  id_banco?: Codigo | null;
  agencia?: Texto;
  conta?: Texto;
  cobranca?: string[] | null;
  /** "aprovado", "rejeitada" or "pendente", in upper or lower case. */
  status?: Texto;
  ispb?: Texto;
  cpf?: Texto;
  nome?: Texto;
  /** Some answers use the following names instead of the Portuguese ones above. */
  account?: Texto;
  agency?: Texto;
  bank?: Codigo | null;
  name?: Texto;
  ispbParticipant?: Texto;
  charge?: string[] | null;
}

export interface BancoPixAutomatico {
  id: Codigo;
  name?: Texto;
}

export interface CadastroPixAutomatico {
  /**
   * Missing for a new account. For an account that the server already lists, but without its bank's number (`ispb`),
   * the app sends the account again with this id, and so adds the missing number.
   */
  id?: Codigo | null;
  headOffice?: Codigo | null;
  student: string;
  document?: Texto;
  name?: Texto;
  bank?: Codigo;
  agency?: Texto;
  account?: Texto;
  charge?: TipoTitulo[];
}

/** The reasons why a bank account was not registered. */
export interface ErrosPixAutomatico {
  errors?: string[] | null;
}

/** What it costs to pay a number of monthly fees in advance, for each way to pay. */
export interface OfertasPagamento {
  /** The sum of the fees before any discount. */
  totalAmount?: number | null;
  minInstallmentsToAdvance?: number | null;
  paymentOptions?: OfertaPagamento[] | null;
}

export interface OfertaPagamento {
  id?: Codigo | null;
  order?: number | null;
  /** "P" Pix, "C" credit card, "D" debit card, "B" bank slip, "N" NuPay. */
  paymentType?: Texto;
  paymentTypeDescription?: Texto;
  /** The price is in the first element. The app ignores all others. */
  parcels?: PrecoAntecipado[] | null;
  maxInstallments?: number | null;
}

export interface PrecoAntecipado {
  id?: Codigo | null;
  usedDiscountPercent?: number | null;
  discountAmount?: number | null;
  finalAmount?: number | null;
}

export interface PedidoAntecipacao {
  studentCode: string;
  parcelId: Codigo;
  installmentsToAdvance: number;
  /** Only sent for a payment by credit card. */
  creditCardInstallments?: number;
}

export interface RespostaAntecipacao {
  /** The number of the new charge by which the student pays the fees in advance. */
  paymentTitle?: Codigo | null;
  /** The reason why no charge was created. */
  message?: Texto;
}

export interface ChecagemAntecipacao {
  availableToAdvanceQty?: number | null;
  message?: Texto;
}

/**
 * The header for requests about saved cards. It has the code of the student's head office: the unit of the university
 * to which the student belongs.
 */
export type CabecalhoSede = {headquarter: string};

/** The request for a card payment: which charges are to be paid, and how. */
export interface PedidoSessaoCartao {
  titles: string[];
  paymentMethod: string;
  origin: string;
  autoBilling: boolean;
  numberOfParcels: number;
  renegotiation: boolean;
  codAluno: string;
  splitCardFundingSources: boolean;
}

export interface MetodoPagamentoCartao {
  type: string;
  name: string;
  brands?: string[];
  details?: object[];
  configuration?: object;
}

/**
 * The payment methods as the card provider describes them. The provider sends further fields, which the app doesn't
 * use.
 */
export interface MetodosPagamentoCartao {
  paymentMethods?: MetodoPagamentoCartao[];
}

/** A payment session at the card provider. Each card form needs a new session. */
export interface SessaoPagamentoCartao {
  sessionId?: Texto;
  sessionData?: Texto;
  environment?: Texto;
  paymentMethods?: MetodosPagamentoCartao | null;
}

/** A kind of charge that a saved card pays automatically. */
export interface RecorrenciaCartao {
  ccob_tipo?: Texto;
  ccob_tipo_desc?: Texto;
  /** "Ativo" while the automatic payment is switched on. */
  ccob_stat_desc?: Texto;
}

export interface DadosCartaoRecorrente {
  /** The code under which the card is saved. Some answers have it as a number, others as a text. */
  carc_sequ?: Codigo | null;
  last_four_digits?: Texto;
  brand?: Texto;
  cardholder_name?: Texto;
  auto_billing?: RecorrenciaCartao[] | null;
}

/** A card that the student has saved. The card's data are either in `card` or directly in this record. */
export interface CartaoRecorrente extends DadosCartaoRecorrente {
  card?: DadosCartaoRecorrente | null;
  /** "aprovado", "rejeitada" or "pendente", in upper or lower case. */
  status?: Texto;
}

export interface EdicaoCartaoRecorrente {
  student: string;
  cardCode: Codigo;
  paymentTypes: {type: TipoTitulo; label: string; status: boolean}[];
}

/**
 * The answer to a change of a saved card. The change was made only if one of these fields is true, so a status of 200
 * alone isn't enough.
 */
export interface RespostaDoCofre {
  updated?: boolean | null;
  saved?: boolean | null;
  deleted?: boolean | null;
}
