/*
 * Translates between a charge and the NuPay service. `consultaCondicoes` asks what a charge can be
 * paid with, and `corpoDoPagamento` builds the payment from the plan that was picked. The last two
 * functions read the answers, whose message may be a text or an object. Nothing here keeps state.
 */
import type {
  ConsultaCondicoesNuPay,
  MensagemNuPay,
  PagamentoNuPay,
  ParcelasNuPay,
  RespostaPagamentoNuPay,
  StatusNuPay,
} from '@/api/kestraboni/financeiroTypes';
import type {Cobranca} from '@/api/main/lyceum/financeiroTypes';
import type {Codigo} from '@/api/types';
import {nomeDoTipo, valorDaCobranca} from '../charges/cobranca';

export type CobrancaNuPay = Pick<
  Cobranca,
  'boleto' | 'valor' | 'valorComDescontoAntecipado' | 'tipoCobranca'
>;

/** Also the answer to a refused payment. */
export type RespostaDoPagamento = Partial<RespostaPagamentoNuPay>;

/** "R" is a renegotiation, "S" a paid service, "M" monthly fees and everything else. */
const CLASSES: Partial<Record<Codigo, 'M' | 'S' | 'R'>> = {0: 'M', 1: 'M', 2: 'S', 3: 'R', 4: 'M'};

/**
 * A missing slip number is logged as an empty text instead of "undefined".
 */
export const dadosDoEvento = (item: CobrancaNuPay, retorno?: string) => ({
  itemTela: String(item.boleto ?? ''),
  conteudo: nomeDoTipo(item),
  retorno,
});

/**
 * A charge without a type looks up the empty key, which has no class, so `class` is undefined.
 */
export const consultaCondicoes = (
  student: string,
  item: CobrancaNuPay,
  sede: Codigo,
): ConsultaCondicoesNuPay => ({
  student,
  amount: valorDaCobranca(item),
  head_office: sede,
  class: CLASSES[item.tipoCobranca ?? ''],
  service: 1,
  titles: [item.boleto ?? ''],
});

/**
 * Takes quantity and amount from the plan unchanged: 3 instalments of 30 are sent as 3 and 30, not
 * as 90.
 */
export const corpoDoPagamento = (
  student: string,
  {boleto}: CobrancaNuPay,
  sede: Codigo,
  tipo: string,
  {quantity, amount}: ParcelasNuPay,
): PagamentoNuPay => ({
  service: 1,
  student,
  head_office: sede,
  method_type: tipo,
  installments: quantity,
  amount,
  titles: [String(boleto)],
});

/** Some answers send it as plain text, others inside an object. */
export function textoDaMensagem(mensagem: MensagemNuPay | undefined): string | undefined {
  // `typeof null` is "object" as well, hence the `?.` on that branch.
  const texto = typeof mensagem === 'object' ? mensagem?.message : mensagem;
  // An empty text becomes undefined, so that a caller's `??` reaches its own wording.
  return typeof texto === 'string' && texto ? texto : undefined;
}

/**
 * These codes mean a refusal although the status still says "requested_authorization".
 */
const RECUSAS = ['access_denied', 'server_error'];

/**
 * Whatever isn't clearly authorised or refused counts as waiting, including an unknown status and
 * a missing answer.
 */
export function situacaoDaAutorizacao({status, message}: StatusNuPay = {}) {
  if (status === 'authorized') return 'autorizada';
  const codigo = typeof message === 'object' ? message?.code : undefined;
  const flRecusada = status === 'requested_authorization' && RECUSAS.includes(codigo ?? '');
  return status === 'error' || flRecusada ? 'recusada' : 'aguardando';
}
