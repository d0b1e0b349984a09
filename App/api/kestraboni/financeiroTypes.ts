import type {Codigo, Texto} from '../types';

export type MensagemNuPay = Texto | {code?: Texto; message?: Texto};

export interface PixKestraboni {
  qrCode?: Texto;
  valuePaid?: number | string | null;
}

export interface LinhaKestraboni {
  line?: Texto;
  mensagemDetalhada?: Texto;
  Mensagem?: Texto;
}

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
  /** "authorized", "requested_authorization", "error", "pending", "paid" or "cancelled". */
  status?: Texto;
  message?: MensagemNuPay;
}

export interface ConsultaCondicoesNuPay extends AlunoNuPay<1> {
  amount: number;
  head_office?: Codigo;
  /** See `TipoTitulo`. */
  class?: 'M' | 'S' | 'R';
  titles: Codigo[];
}

export interface ParcelasNuPay {
  quantity: number;
  /** Of one instalment. */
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
  /** Needed to ask for the payment's status. */
  code?: Codigo | null;
  message?: MensagemNuPay;
}

/** "M" `mensalidade`, "R" `renegociação`, "S" `serviço`. */
export type TipoTitulo = 'M' | 'R' | 'S';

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
  /** Set if the server lists the account already, but without its `ispb`. */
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

export interface ErrosPixAutomatico {
  errors?: string[] | null;
}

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
  /** The app uses only the first element. */
  parcels?: PrecoAntecipado[] | null;
  maxInstallments?: number | null;
}

interface PrecoAntecipado {
  id?: Codigo | null;
  usedDiscountPercent?: number | null;
  discountAmount?: number | null;
  finalAmount?: number | null;
}

export interface PedidoAntecipacao {
  studentCode: string;
  parcelId: Codigo;
  installmentsToAdvance: number;
  creditCardInstallments?: number;
}

export interface RespostaAntecipacao {
  /** The number of the new charge. */
  paymentTitle?: Codigo | null;
  /** Why no charge was created. */
  message?: Texto;
}

export interface ChecagemAntecipacao {
  availableToAdvanceQty?: number | null;
  message?: Texto;
}

/** `headquarter` is `faculdade` in `DadosGeraisECadastrais`. */
export type CabecalhoSede = {headquarter: string};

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

export interface MetodosPagamentoCartao {
  paymentMethods?: MetodoPagamentoCartao[];
}

export interface SessaoPagamentoCartao {
  sessionId?: Texto;
  sessionData?: Texto;
  environment?: Texto;
  paymentMethods?: MetodosPagamentoCartao | null;
}

interface RecorrenciaCartao {
  ccob_tipo?: Texto;
  ccob_tipo_desc?: Texto;
  /** "Ativo" while the automatic payment is switched on. */
  ccob_stat_desc?: Texto;
}

export interface DadosCartaoRecorrente {
  /** The saved card's code. */
  carc_sequ?: Codigo | null;
  last_four_digits?: Texto;
  brand?: Texto;
  cardholder_name?: Texto;
  auto_billing?: RecorrenciaCartao[] | null;
}

/** Some answers have the card's data in `card`, others directly in this record. */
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

/** Nothing was changed unless one of these is true, even if the status is 200. */
export interface RespostaDoCofre {
  updated?: boolean | null;
  saved?: boolean | null;
  deleted?: boolean | null;
}
