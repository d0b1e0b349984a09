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
import {mesmoCodigo} from '../../../core/texts/mesmoCodigo';

/** As much of a charge as a payment by NuPay reads. */
export type CobrancaNuPay = Pick<
  Cobranca,
  'boleto' | 'valor' | 'valorComDescontoAntecipado' | 'tipoCobranca'
>;

/** The body that followed a payment, a refused one too. */
export type RespostaDoPagamento = Partial<RespostaPagamentoNuPay>;

const TIPOS = ['', 'Mensalidade', 'Serviço', 'Acordo', 'Outros'];
const CLASSES: Record<string, 'M' | 'S' | 'R'> = {
  '': 'M',
  Mensalidade: 'M',
  Outros: 'M',
  Serviço: 'S',
  Acordo: 'R',
};

export const retornarTipoDeCobranca = (tipo: Codigo | null | undefined): string | undefined =>
  TIPOS.find((_, codigo) => mesmoCodigo(codigo, tipo));

/** What a usage event tells of the charge. */
export const dadosDoEvento = ({boleto, tipoCobranca}: CobrancaNuPay, retorno?: string) => ({
  itemTela: String(boleto ?? ''),
  conteudo: retornarTipoDeCobranca(tipoCobranca) ?? '',
  retorno,
});

/** The amount that the student has seen on the charge. */
export const consultaCondicoes = (
  student: string,
  {boleto, valor, valorComDescontoAntecipado, tipoCobranca}: CobrancaNuPay,
  sede: Codigo,
): ConsultaCondicoesNuPay => ({
  student,
  amount: valorComDescontoAntecipado || (valor ?? 0),
  head_office: sede,
  class: CLASSES[retornarTipoDeCobranca(tipoCobranca) ?? 'nenhum'],
  service: 1,
  titles: [boleto ?? ''],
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
