import type {Codigo, Texto} from '../types';

/** What the bank says of a refusal: a text here, a record there. */
export type MensagemNuPay = Texto | {code?: Texto; message?: Texto};

export interface PixKestraboni {
  qrCode?: Texto;
  valuePaid?: number | string | null;
}

/** The typeable line, or the text of a refusal. */
export interface LinhaKestraboni {
  line?: Texto;
  mensagemDetalhada?: Texto;
  Mensagem?: Texto;
}

/** Which student, and for which service: the back end wants the number here, its text there. */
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
  /** Opens the bank's app. */
  redirect_uri?: Texto;
  message?: MensagemNuPay;
}

export interface StatusNuPay {
  /** "authorized", "requested_authorization", "error"; of a payment also "pending", "paid", "cancelled". */
  status?: Texto;
  message?: MensagemNuPay;
}

export interface ConsultaCondicoesNuPay extends AlunoNuPay<1> {
  amount: number;
  head_office?: Codigo;
  /** Kind of title: monthly fee, service, renegotiation. */
  class?: 'M' | 'S' | 'R';
  titles: Codigo[];
}

export interface ParcelasNuPay {
  quantity: number;
  /** Of each instalment. */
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
  /** Names the payment in the questions for its status. */
  code?: Codigo | null;
  message?: MensagemNuPay;
}

/** "M" monthly fees, "R" renegotiations, "S" services. */
export type TipoTitulo = 'M' | 'R' | 'S';

/** An account from which charges are paid by automatic Pix. */
export interface CofrePixAutomatico {
  id?: Codigo | null;
  banco?: Texto;
  id_banco?: Codigo | null;
  agencia?: Texto;
  conta?: Texto;
  cobranca?: string[] | null;
  /** "aprovado", "rejeitada" or "pendente", in any case. */
  status?: Texto;
  ispb?: Texto;
  cpf?: Texto;
  nome?: Texto;
  /** Some answers have these names in place of the ones above. */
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
  /** Of an account that is registered anew. */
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

/** Why a registration was refused. */
export interface ErrosPixAutomatico {
  errors?: string[] | null;
}

/** What the early payment of so many monthly fees costs, by each way to pay. */
export interface OfertasPagamento {
  /** Before any discount. */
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
  /** Only the first one counts. */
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
  /** Of credit cards only. */
  creditCardInstallments?: number;
}

export interface RespostaAntecipacao {
  /** The title that pays the fees ahead. */
  paymentTitle?: Codigo | null;
  /** Why there is none. */
  message?: Texto;
}

export interface ChecagemAntecipacao {
  availableToAdvanceQty?: number | null;
  message?: Texto;
}

/** The header by which the card vault knows the student's head office. */
export type CabecalhoSede = {headquarter: string};

/** What is to be paid by card, and how. */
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

/** The card provider's own record, of which the app reads the list. */
export interface MetodosPagamentoCartao {
  paymentMethods?: MetodoPagamentoCartao[];
}

/** A session of the card provider: it serves one card form. */
export interface SessaoPagamentoCartao {
  sessionId?: Texto;
  sessionData?: Texto;
  environment?: Texto;
  paymentMethods?: MetodosPagamentoCartao | null;
}

/** Which title types a recurring card pays. */
export interface RecorrenciaCartao {
  ccob_tipo?: Texto;
  ccob_tipo_desc?: Texto;
  /** "Ativo" while it is charged. */
  ccob_stat_desc?: Texto;
}

export interface DadosCartaoRecorrente {
  /** Its code in the vault, a number here and a text there. */
  carc_sequ?: Codigo | null;
  last_four_digits?: Texto;
  brand?: Texto;
  cardholder_name?: Texto;
  auto_billing?: RecorrenciaCartao[] | null;
}

/** An entry of the vault; some are the card itself. */
export interface CartaoRecorrente extends DadosCartaoRecorrente {
  card?: DadosCartaoRecorrente | null;
  /** "aprovado", "rejeitada" or "pendente", in any case. */
  status?: Texto;
}

export interface EdicaoCartaoRecorrente {
  student: string;
  cardCode: Codigo;
  paymentTypes: {type: TipoTitulo; label: string; status: boolean}[];
}

/** A good answer alone is no success: one of these says so. */
export interface RespostaDoCofre {
  updated?: boolean | null;
  saved?: boolean | null;
  deleted?: boolean | null;
}
