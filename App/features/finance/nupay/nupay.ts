import type {
  ConsultaCondicoesNuPay,
  MensagemNuPay,
  PagamentoNuPay,
  ParcelasNuPay,
  RespostaPagamentoNuPay,
  StatusNuPay,
} from '../../../api/kestraboni/financeiroTypes';
import type {Cobranca} from '../../../api/main/lyceum/financeiroTypes';
import type {Codigo} from '../../../api/types';
import {nomeDoTipo, valorDaCobranca} from '../charges/cobranca';

/** As much of a charge as a payment by NuPay reads. */
export type CobrancaNuPay = Pick<
  Cobranca,
  'boleto' | 'valor' | 'valorComDescontoAntecipado' | 'tipoCobranca'
>;

/** The body that followed a payment, a refused one too. */
export type RespostaDoPagamento = Partial<RespostaPagamentoNuPay>;

/** By the kind of charge: a renegotiation, a service, or anything like a monthly fee. */
const CLASSES: Partial<Record<Codigo, 'M' | 'S' | 'R'>> = {0: 'M', 1: 'M', 2: 'S', 3: 'R', 4: 'M'};

/** What a usage event tells of the charge. */
export const dadosDoEvento = (item: CobrancaNuPay, retorno?: string) => ({
  itemTela: String(item.boleto ?? ''),
  conteudo: nomeDoTipo(item),
  retorno,
});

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

/** The bank's words, which come as a text here and within a record there. */
export function textoDaMensagem(mensagem: MensagemNuPay | undefined): string | undefined {
  const texto = typeof mensagem === 'object' ? mensagem?.message : mensagem;
  return typeof texto === 'string' && texto ? texto : undefined;
}

const RECUSAS = ['access_denied', 'server_error'];

export function situacaoDaAutorizacao({status, message}: StatusNuPay = {}) {
  if (status === 'authorized') return 'autorizada';
  const codigo = typeof message === 'object' ? message?.code : undefined;
  const flRecusada = status === 'requested_authorization' && RECUSAS.includes(codigo ?? '');
  return status === 'error' || flRecusada ? 'recusada' : 'aguardando';
}
