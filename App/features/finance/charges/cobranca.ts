import type {Cobranca} from '../../../api/main/lyceum/financeiroTypes';
import type {Codigo} from '../../../api/types';
import {formatCurrency, readAmount} from '../../../core/texts/formatCurrency';
import {mesmoCodigo} from '../../../core/texts/mesmoCodigo';
import type {StatusDaCobranca} from '../public/StatusCobranca';

/** A charge as the list shows it. */
export interface CobrancaComStatus extends Cobranca {
  status: StatusDaCobranca;
  /** It is no longer among the open ones, and no statement tells why. */
  flEncerrada?: boolean;
}

const TIPOS = ['', 'Mensalidade', 'Serviço', 'Acordo', 'Outros'];
const PAGAMENTOS: Record<string, string> = {
  0: 'Boleto à vista',
  1: 'Boleto parc.',
  2: 'Outros',
  3: 'Especial',
  6: 'Cartão Débito',
  7: 'Cartão Crédito',
  8: 'NuPay',
  9: 'Pix',
};

const preenchido = (valor: Codigo | null | undefined): valor is Codigo =>
  valor !== null && valor !== undefined && valor !== '';
const primeiro = <T>(...valores: T[]): T | undefined =>
  valores.find(valor => valor !== null && valor !== undefined);

const VALORES = [
  'valor',
  'valorComDescontoAntecipado',
  'valorMultaJuros',
  'totalEncargos',
  'valorEntrada',
  'vlEntrada',
] as const;

/** Amounts come as numbers or as texts. What is none counts as missing. */
export function lerValor(valor: unknown): number | undefined {
  const lido = typeof valor === 'string' && valor.trim() ? readAmount(valor) : valor;
  return typeof lido === 'number' && Number.isFinite(lido) ? lido : undefined;
}

/** Some answers have amounts as texts, of which "0.00" would count as one and "1100.00" as less than "990.00". */
function comValores(cobranca: Cobranca): Cobranca {
  const valores = VALORES.filter(campo => typeof cobranca[campo] === 'string');
  return {...cobranca, ...Object.fromEntries(valores.map(campo => [campo, lerValor(cobranca[campo])]))};
}

export const comStatus = (aberta: Cobranca): CobrancaComStatus => ({
  ...comValores(aberta),
  status: (aberta.expiraEm ?? 0) < 0 ? 'EXPIRADO' : 'ABERTO',
});

/** The server sends the newest charge last. */
export const prepararCobrancas = (abertas: readonly Cobranca[] = []): CobrancaComStatus[] =>
  abertas.map(comStatus).reverse();
export const prepararExtratos = (pagas: readonly Cobranca[] = []): CobrancaComStatus[] =>
  pagas.map(paga => ({...comValores(paga), status: 'PAGO'}) as const).reverse();

export const isEmAberto = ({status, flEncerrada}: CobrancaComStatus): boolean =>
  status === 'ABERTO' && !flEncerrada;

/** Whether the list issues its slip again when the student opens it. */
export const podeReemitir = ({boleto, permiteArrasto, status}: CobrancaComStatus): boolean =>
  Boolean(boleto) && permiteArrasto === 'S' && status !== 'PAGO';

export const mesmaCobranca = (uma: Cobranca, outra: Cobranca): boolean =>
  mesmoCodigo(uma.boleto ?? uma.cobranca, outra.boleto ?? outra.cobranca);

/** A charge that the student has opened, after the lists were read again. */
export function comoEstaAgora(
  cobranca: CobrancaComStatus,
  abertas: CobrancaComStatus[],
  pagas: CobrancaComStatus[],
): CobrancaComStatus {
  const isMesma = (outra: Cobranca) => mesmaCobranca(cobranca, outra);
  // One without a number can't be found again.
  if (cobranca.status === 'PAGO' || !isMesma(cobranca)) return cobranca;
  return abertas.find(isMesma) ?? pagas.find(isMesma) ?? {...cobranca, flEncerrada: true};
}

export const nomeDoTipo = ({tipoCobranca}: Cobranca): string => TIPOS[Number(tipoCobranca ?? -1)] ?? '';
export const isAcordo = ({tipoCobranca}: Cobranca): boolean => Number(tipoCobranca) === 3;

/** What the charge costs when it is paid now. */
export const valorDaCobranca = ({valorComDescontoAntecipado, valor}: Cobranca): number =>
  valorComDescontoAntecipado || (valor ?? 0);

/** What the payment centre asks for. */
export function valorDoCartaoWeb(cobranca: Cobranca): number {
  const {valor, valorComDescontoAntecipado, teveArrasto, valorMultaJuros} = cobranca;
  if (valorComDescontoAntecipado && valorComDescontoAntecipado < (valor ?? 0))
    return valorComDescontoAntecipado;
  return (teveArrasto === 'S' ? valorMultaJuros : valor) ?? valor ?? 0;
}

/** How the charge is to be paid, as a text: back ends send the code as a number or as its text. Nothing: any way. */
export function tipoPagamento(cobranca: Cobranca): string | undefined {
  const tipo = primeiro(cobranca.tipoPagamentoAcordo, cobranca.tipoPagamento, cobranca.tipo_pagamento);
  return preenchido(tipo) ? String(tipo) : undefined;
}

/** "Boleto parc. R$ 100,00 + 5x". */
export function rotuloDoAcordo(cobranca: Cobranca): string {
  const tipo = tipoPagamento(cobranca);
  if (tipo === undefined) return '';
  const rotulo = PAGAMENTOS[tipo] ?? tipo;
  if (tipo !== '1') return rotulo;
  const entrada = primeiro(cobranca.valorComDescontoAntecipado, cobranca.valorEntrada, cobranca.vlEntrada);
  const parcelas = cobranca.quantidadeParcelasAcordo || cobranca.qtdParcelasCartao;
  const partes = [entrada !== undefined && formatCurrency(entrada), parcelas && `${parcelas}x`];
  return [rotulo, partes.filter(Boolean).join(' + ')].filter(Boolean).join(' ');
}

/** What the card form is told of a charge: an agreement has settled the kind of card and the instalments. */
export function pagamentoPorCartao(cobranca: Cobranca) {
  const tipo = tipoPagamento(cobranca);
  if (!isAcordo(cobranca) || tipo === undefined)
    return {labelBotao: 'Cartão Crédito ou Débito', numberOfParcels: 1};
  const flDebito = tipo === '6';
  return {
    labelBotao: flDebito ? 'Cartão Débito' : 'Cartão Crédito',
    tipoPagamentoEscolhido: flDebito ? 'CARTAO_DEBITO' : 'CARTAO_CREDITO',
    splitCardFundingSources: flDebito,
    numberOfParcels:
      cobranca.quantidadeParcelasAntecipacao ||
      cobranca.qtdParcelasCartao ||
      cobranca.quantidadeParcelasAcordo ||
      1,
  };
}
