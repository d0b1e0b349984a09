import type {
  MetodoPagamentoCartao,
  MetodosPagamentoCartao,
  PedidoSessaoCartao,
  SessaoPagamentoCartao,
} from '../../../../api/kestraboni/financeiroTypes';
import type {Cobranca} from '../../../../api/main/lyceum/financeiroTypes';
import type {Codigo} from '../../../../api/types';
import {dataOf} from '../../../../core/http/dataOf';
import {registros} from '../../../../core/http/registros';
import type {ApiResponse} from '../../../../core/http/types';
import {isAcordo, valorDaCobranca} from '../../charges/cobranca';

/** As much of a charge as a payment by card reads. */
export type TituloDoCartao = Pick<
  Cobranca,
  'boleto' | 'tipoCobranca' | 'valorComDescontoAntecipado' | 'valor'
>;

/** What the caller says of the payment beside the charge itself. */
export interface OpcoesDoPagamento {
  /** Nothing is asked for while it is missing. */
  numberOfParcels?: number;
  /** "CARTAO_CREDITO", "CARTAO_DEBITO", "C", "D", or the code of an agreement's way to pay. */
  tipoPagamentoEscolhido?: Codigo;
  /** When given, even empty, it decides the kind of card. */
  paymentMethod?: string;
  /** Sent in place of the kind's own word. */
  tipoPagamento?: string;
  /** The titles to pay; without them the charge's own. */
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

/** What the charge costs now, in whole centavos. */
export const centavos = (titulo: TituloDoCartao): number =>
  Math.round((Number(valorDaCobranca(titulo)) || 0) * 100);

export interface SessaoAberta extends SessaoPagamentoCartao {
  sessionId: string;
  sessionData: string;
}

/** A good answer without a session is none. */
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

/** The session's ways to pay, or the usual ones, less those of the other kind of card. */
export function metodosDoCartao(
  daSessao: MetodosPagamentoCartao | null | undefined,
  escolha: Escolha,
): MetodosPagamentoCartao {
  const metodos =
    Array.isArray(daSessao?.paymentMethods) && daSessao.paymentMethods.length ? daSessao : METODOS_PADRAO;
  const {nome} = tipoDoCartao(escolha);
  return {...metodos, paymentMethods: registros(metodos.paymentMethods).filter(({name}) => name === nome)};
}
