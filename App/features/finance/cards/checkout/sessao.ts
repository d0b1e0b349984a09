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

/** The fields of a charge that a card payment needs. */
export type TituloDoCartao = Pick<
  Cobranca,
  'boleto' | 'tipoCobranca' | 'valorComDescontoAntecipado' | 'valor'
>;

/** What the caller decides about a card payment, apart from the charge itself. */
export interface OpcoesDoPagamento {
  /** The number of instalments. While it is missing, no session is requested. */
  numberOfParcels?: number;
  /**
   * The way to pay that the student has chosen. "CARTAO_DEBITO", "D" and "6" stand for a debit card, every other
   * value for a credit card.
   */
  tipoPagamentoEscolhido?: Codigo;
  /**
   * Another name for `tipoPagamentoEscolhido`. If both are given, only this one counts, even if it is an empty text.
   */
  paymentMethod?: string;
  /**
   * The kind of card as the server names it, such as "credit_card". If missing, it follows from the student's choice.
   */
  tipoPagamento?: string;
  /** The numbers of the charges to pay. If missing, the number of the given charge is used. */
  titles?: Codigo[];
  renegotiation?: boolean;
  autoBilling?: boolean;
  origin?: string;
  splitCardFundingSources?: boolean;
}

const CREDITO = {token: 'credit_card', nome: 'Cartão de Crédito'};
const DEBITO = {token: 'debit_card', nome: 'Cartão de Débito'};

type Escolha = Pick<OpcoesDoPagamento, 'paymentMethod' | 'tipoPagamentoEscolhido'>;

export function tipoDoCartao({paymentMethod, tipoPagamentoEscolhido}: Escolha) {
  const escolhido = String(paymentMethod ?? tipoPagamentoEscolhido ?? '');
  return ['6', 'D', 'CARTAO_DEBITO'].includes(escolhido.trim().toUpperCase()) ? DEBITO : CREDITO;
}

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

/** What the charge costs if it is paid now, in whole centavos. */
export const centavos = (titulo: TituloDoCartao): number =>
  Math.round((Number(valorDaCobranca(titulo)) || 0) * 100);

export interface SessaoAberta extends SessaoPagamentoCartao {
  sessionId: string;
  sessionData: string;
}

/** Reads the session from the server's answer. A successful answer without a session counts as a failure. */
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

const METODOS_PADRAO: MetodosPagamentoCartao = {
  paymentMethods: [
    metodoPadrao(CREDITO.nome, ['mc', 'visa', 'amex', 'hipercard', 'elo']),
    metodoPadrao(DEBITO.nome, ['maestro', 'visa', 'mc']),
  ],
};

/**
 * The payment methods for the chosen kind of card, credit or debit. They are taken from the session or, if it has
 * none, from `METODOS_PADRAO`.
 */
export function metodosDoCartao(
  daSessao: MetodosPagamentoCartao | null | undefined,
  escolha: Escolha,
): MetodosPagamentoCartao {
  const metodos =
    Array.isArray(daSessao?.paymentMethods) && daSessao.paymentMethods.length ? daSessao : METODOS_PADRAO;
  const {nome} = tipoDoCartao(escolha);
  return {...metodos, paymentMethods: recordsOf(metodos.paymentMethods).filter(({name}) => name === nome)};
}
