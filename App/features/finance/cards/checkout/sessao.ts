/*
 * Prepares a card payment before the form opens and checks the answer of the server.
 * `pedidoDeSessao` builds the request, `sessaoAberta` accepts the answer only if it can be used,
 * and `metodosDoCartao` picks the methods to offer. The request and the methods both rely on
 * `tipoDoCartao`, so they agree on debit or credit unless `tipoPagamento` sets the token itself.
 */
import type {
  MetodoPagamentoCartao,
  MetodosPagamentoCartao,
  PedidoSessaoCartao,
  SessaoPagamentoCartao,
} from '@/api/kestraboni/financeiroTypes';
import type {Cobranca} from '@/api/main/lyceum/financeiroTypes';
import type {Codigo} from '@/api/types';
import {recordsOf} from '@/core/basics/recordsOf';
import {dataOf} from '@/core/http/dataOf';
import type {ApiResponse} from '@/core/http/types';
import {isAcordo, valorDaCobranca} from '../../charges/cobranca';

export type TituloDoCartao = Pick<
  Cobranca,
  'boleto' | 'tipoCobranca' | 'valorComDescontoAntecipado' | 'valor'
>;

export interface OpcoesDoPagamento {
  /** While it is missing, no session is requested. */
  numberOfParcels?: number;
  /** "CARTAO_DEBITO", "D" and "6" stand for a debit card, every other value for a credit card. */
  tipoPagamentoEscolhido?: Codigo;
  /** Replaces `tipoPagamentoEscolhido`, even if it is an empty text. */
  paymentMethod?: string;
  /** As the server names it, such as "credit_card". */
  tipoPagamento?: string;
  /** The slip numbers of the charges to pay. */
  titles?: Codigo[];
  renegotiation?: boolean;
  autoBilling?: boolean;
  origin?: string;
  splitCardFundingSources?: boolean;
}

/**
 * `token` goes into the request, while `nome` is compared with the names of the session's methods.
 * A changed `nome` would filter out the methods that the server sends.
 */
const CREDITO = {token: 'credit_card', nome: 'Cartão de Crédito'};
const DEBITO = {token: 'debit_card', nome: 'Cartão de Débito'};

type Escolha = Pick<OpcoesDoPagamento, 'paymentMethod' | 'tipoPagamentoEscolhido'>;

/**
 * Spaces and case don't matter: ' cartao_debito ' becomes 'CARTAO_DEBITO', a debit card. With `??`
 * only null and undefined fall through to the next value.
 */
function tipoDoCartao({paymentMethod, tipoPagamentoEscolhido}: Escolha) {
  const escolhido = String(paymentMethod ?? tipoPagamentoEscolhido ?? '');
  return ['6', 'D', 'CARTAO_DEBITO'].includes(escolhido.trim().toUpperCase()) ? DEBITO : CREDITO;
}

/**
 * An empty `titles` counts as missing, so the slip of `titulo` is paid. An agreement stays a
 * renegotiation even if the caller passes false.
 */
export const pedidoDeSessao = (
  titulo: TituloDoCartao,
  opcoes: OpcoesDoPagamento & {numberOfParcels: number},
  codAluno: string,
): PedidoSessaoCartao => ({
  titles: (opcoes.titles?.length ? opcoes.titles : [titulo.boleto]).map(String),
  paymentMethod: opcoes.tipoPagamento ?? tipoDoCartao(opcoes).token,
  origin: opcoes.origin ?? 'NORVEL',
  autoBilling: opcoes.autoBilling ?? false,
  numberOfParcels: opcoes.numberOfParcels,
  renegotiation: isAcordo(titulo) || (opcoes.renegotiation ?? false),
  codAluno,
  splitCardFundingSources: opcoes.splitCardFundingSources ?? true,
});

/**
 * Rounding removes the binary remainder: 1.1 * 100 gives 110.00000000000001, which becomes 110. A
 * value that isn't a number counts as 0.
 */
export const centavos = (titulo: TituloDoCartao): number =>
  Math.round((Number(valorDaCobranca(titulo)) || 0) * 100);

export interface SessaoAberta extends SessaoPagamentoCartao {
  sessionId: string;
  sessionData: string;
}

/**
 * Callers must check `ok` before they read `data`. An empty id or empty session data fails just
 * like a missing one.
 */
export function sessaoAberta(answer: ApiResponse<SessaoPagamentoCartao>) {
  const {sessionId, sessionData, ...resto} = dataOf(answer) ?? {};
  if (!sessionId || !sessionData) return {ok: false} as const;
  return {ok: true, data: {...resto, sessionId, sessionData} satisfies SessaoAberta} as const;
}

const campo = (key: string) => ({key, type: 'cardToken'});
const metodoPadrao = (name: string, brands: string[]): MetodoPagamentoCartao => ({
  type: 'scheme',
  name,
  brands,
  details: [
    campo('encryptedCardNumber'),
    campo('encryptedSecurityCode'),
    campo('encryptedExpiryMonth'),
    campo('encryptedExpiryYear'),
    {key: 'holderName', type: 'text', optional: false},
  ],
  configuration: {merchantDisplayName: 'Norvel', intent: 'sale'},
});

/**
 * Stands in when the session brings no methods of its own. The names come from `CREDITO` and
 * `DEBITO`, so the filter in `metodosDoCartao` finds them.
 */
const METODOS_PADRAO: MetodosPagamentoCartao = {
  paymentMethods: [
    metodoPadrao(CREDITO.nome, ['mc', 'visa', 'amex', 'hipercard', 'elo']),
    metodoPadrao(DEBITO.nome, ['maestro', 'visa', 'mc']),
  ],
};

export function metodosDoCartao(
  daSessao: MetodosPagamentoCartao | null | undefined,
  escolha: Escolha,
): MetodosPagamentoCartao {
  // The defaults replace a missing or empty list only. If the session has methods but none of the
  // chosen kind, the result is an empty list.
  const metodos =
    Array.isArray(daSessao?.paymentMethods) && daSessao.paymentMethods.length ? daSessao : METODOS_PADRAO;
  const {nome} = tipoDoCartao(escolha);
  // The spread keeps what else the session brings, such as `storedPaymentMethods`. Names must
  // match exactly.
  return {...metodos, paymentMethods: recordsOf(metodos.paymentMethods).filter(({name}) => name === nome)};
}
