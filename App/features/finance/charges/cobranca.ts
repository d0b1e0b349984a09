/*
 * Turns the charges sent by the server into the form the screens use, and holds the rules for
 * reading them. The prepare functions convert amounts sent as text to numbers, add a status and
 * reverse the list so the newest comes first. The price functions rely on that conversion, as they
 * compare amounts. The remaining functions derive names, labels and card settings from the codes
 * of a charge without changing it.
 */
import type {Cobranca} from '@/api/main/lyceum/financeiroTypes';
import type {Codigo} from '@/api/types';
import {formatCurrency, readAmount} from '@/core/texts/formatCurrency';
import {isSameId} from '@/core/texts/isSameId';
import type {StatusDaCobranca} from '../public/StatusCobranca';

export interface CobrancaComStatus extends Cobranca {
  status: StatusDaCobranca;
  /** Neither among the open charges nor among the payments any more. The app doesn't know why. */
  flEncerrada?: boolean;
}

/**
 * The position is the code, so the order must not change; code 3 is "Acordo", as in isAcordo.
 */
const TIPOS = ['', 'Mensalidade', 'Serviço', 'Acordo', 'Outros'];
/**
 * Keyed by text because tipoPagamento returns text. Codes without an entry are shown as they are
 * by rotuloDoAcordo.
 */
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

/**
 * Zero counts as filled in, since code 0 is a valid payment type.
 */
const preenchido = (valor: Codigo | null | undefined): valor is Codigo =>
  valor !== null && valor !== undefined && valor !== '';
/**
 * Unlike `||`, this keeps 0 and the empty text, and skips only null and undefined.
 */
const primeiro = <T>(...valores: T[]): T | undefined =>
  valores.find(valor => valor !== null && valor !== undefined);

/**
 * The amounts that comValores converts. A field left out of this list stays text if the server
 * sends it so, and would then compare wrongly.
 */
const VALORES = [
  'valor',
  'valorComDescontoAntecipado',
  'valorMultaJuros',
  'totalEncargos',
  'valorEntrada',
  'vlEntrada',
] as const;

/**
 * Gives a finite number or undefined, never NaN. "1.100,00" becomes 1100, while a blank text is
 * not parsed at all and ends as undefined.
 */
export function lerValor(valor: unknown): number | undefined {
  const lido = typeof valor === 'string' && valor.trim() ? readAmount(valor) : valor;
  return typeof lido === 'number' && Number.isFinite(lido) ? lido : undefined;
}

/** As texts, "0.00" would count as filled in, and "1100.00" as less than "990.00". */
function comValores(cobranca: Cobranca): Cobranca {
  const valores = VALORES.filter(campo => typeof cobranca[campo] === 'string');
  // Works on a copy. The converted fields are spread last to replace the texts, and an unreadable
  // one becomes undefined, so the fallbacks to other amounts still work.
  return {...cobranca, ...Object.fromEntries(valores.map(campo => [campo, lerValor(cobranca[campo])]))};
}

/**
 * Only a negative expiraEm means expired: -1 gives EXPIRADO, while 0 or a missing value gives
 * ABERTO.
 */
export const comStatus = (aberta: Cobranca): CobrancaComStatus => ({
  ...comValores(aberta),
  status: (aberta.expiraEm ?? 0) < 0 ? 'EXPIRADO' : 'ABERTO',
});

/** The server sends the newest last. */
export const prepararCobrancas = (abertas: readonly Cobranca[] = []): CobrancaComStatus[] =>
  abertas.map(comStatus).reverse();
/**
 * The status is PAGO whatever expiraEm says. map makes a new array, so reversing it leaves the
 * caller's list as it was.
 */
export const prepararExtratos = (pagas: readonly Cobranca[] = []): CobrancaComStatus[] =>
  pagas.map(paga => ({...comValores(paga), status: 'PAGO'}) as const).reverse();

/**
 * An expired charge is not open in this sense, nor is one that has vanished from both lists,
 * although its status may still read ABERTO.
 */
export const isEmAberto = ({status, flEncerrada}: CobrancaComStatus): boolean =>
  status === 'ABERTO' && !flEncerrada;

/**
 * An expired charge qualifies too, as long as it has a slip and the server allows it with 'S'.
 */
export const podeReemitir = ({boleto, permiteArrasto, status}: CobrancaComStatus): boolean =>
  Boolean(boleto) && permiteArrasto === 'S' && status !== 'PAGO';

/**
 * The charge number is used only where there is no slip number, on each side separately.
 */
export const mesmaCobranca = (uma: Cobranca, outra: Cobranca): boolean =>
  isSameId(uma.boleto ?? uma.cobranca, outra.boleto ?? outra.cobranca);

/**
 * Finds the current version of a charge that was picked earlier, after the lists have been loaded
 * again.
 */
export function comoEstaAgora(
  cobranca: CobrancaComStatus,
  abertas: CobrancaComStatus[],
  pagas: CobrancaComStatus[],
): CobrancaComStatus {
  const isMesma = (outra: Cobranca) => mesmaCobranca(cobranca, outra);
  // A charge without any number can't be found in the lists.
  if (cobranca.status === 'PAGO' || !isMesma(cobranca)) return cobranca;
  // The open list is searched first, so a charge present in both counts as open. One found in
  // neither keeps its old data and is marked as closed.
  return abertas.find(isMesma) ?? pagas.find(isMesma) ?? {...cobranca, flEncerrada: true};
}

/**
 * Number() accepts 3 and "3" alike, both giving "Acordo". A missing or unknown code gives an empty
 * text.
 */
export const nomeDoTipo = ({tipoCobranca}: Cobranca): string => TIPOS[Number(tipoCobranca ?? -1)] ?? '';
export const isAcordo = ({tipoCobranca}: Cobranca): boolean => Number(tipoCobranca) === 3;

/**
 * `||` makes a discounted value of 0 count as none: 100 with a discounted 90 costs 90, with a
 * discounted 0 it costs 100.
 */
export const valorDaCobranca = ({valorComDescontoAntecipado, valor}: Cobranca): number =>
  valorComDescontoAntecipado || (valor ?? 0);

/** `teveArrasto`: the charge got a new slip after the old one had expired, with fine and interest. */
export function valorDoCartaoWeb(cobranca: Cobranca): number {
  const {valor, valorComDescontoAntecipado, teveArrasto, valorMultaJuros} = cobranca;
  // The discounted value counts only when it is really below the full one. An equal value must not
  // hide the fine and interest handled next.
  if (valorComDescontoAntecipado && valorComDescontoAntecipado < (valor ?? 0))
    return valorComDescontoAntecipado;
  // With teveArrasto 'S', a value of 100 and a valorMultaJuros of 104.5 give 104.5. If that amount
  // is missing, the plain value is used, and 0 if there is none.
  return (teveArrasto === 'S' ? valorMultaJuros : valor) ?? valor ?? 0;
}

/** The servers send the code as a number or as text. */
export function tipoPagamento(cobranca: Cobranca): string | undefined {
  // The agreement's own type takes precedence over the general ones. A code of 0 is kept and
  // becomes "0".
  const tipo = primeiro(cobranca.tipoPagamentoAcordo, cobranca.tipoPagamento, cobranca.tipo_pagamento);
  return preenchido(tipo) ? String(tipo) : undefined;
}

/** Such as "Boleto parc. R$ 100,00 + 5x". */
export function rotuloDoAcordo(cobranca: Cobranca): string {
  const tipo = tipoPagamento(cobranca);
  if (tipo === undefined) return '';
  const rotulo = PAGAMENTOS[tipo] ?? tipo;
  if (tipo !== '1') return rotulo;
  // For type 1 only: a down payment of 100 and 5 instalments read "R$ 100,00 + 5x". A missing part
  // drops out with its plus sign, and without both only the name remains.
  const entrada = primeiro(cobranca.valorComDescontoAntecipado, cobranca.valorEntrada, cobranca.vlEntrada);
  const parcelas = cobranca.quantidadeParcelasAcordo || cobranca.qtdParcelasCartao;
  const partes = [entrada !== undefined && formatCurrency(entrada), parcelas && `${parcelas}x`];
  return [rotulo, partes.filter(Boolean).join(' + ')].filter(Boolean).join(' ');
}

/** An agreement is made for a certain number of instalments, and mostly for a certain kind of card. */
export function pagamentoPorCartao(cobranca: Cobranca) {
  const tipo = tipoPagamento(cobranca);
  // A charge that isn't an agreement, or an agreement without a type, can be paid with either kind
  // of card, in one instalment.
  if (!isAcordo(cobranca) || tipo === undefined)
    return {labelBotao: 'Cartão Crédito ou Débito', numberOfParcels: 1};
  // Only code 6 means debit. Any other type, including 99, is treated as credit.
  const flDebito = tipo === '6';
  // The first count that is neither missing nor 0 wins: with an anticipation count of 0 and 3 card
  // instalments the result is 3. With no count at all it is 1.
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
