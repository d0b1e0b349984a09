/*
 * Turns the answer about payment conditions into what the student can choose from, and describes
 * that choice in words. `condicoesDe` narrows the untyped answer first, so the other functions can
 * rely on a known type. The two choosing functions return a new `Escolha` and leave the old one
 * untouched, as React state needs it.
 */
import type {CondicaoPagamentoNuPay, ParcelasNuPay} from '@/api/kestraboni/financeiroTypes';
import {isRecord, recordsOf} from '@/core/basics/recordsOf';
import {formatCurrency} from '@/core/texts/formatCurrency';

/**
 * Doubles as the list of supported types: `condicoesDe` drops a condition whose type has no title
 * here.
 */
const TITULOS: Record<string, string> = {
  debit: 'Saldo da conta',
  credit: 'Crédito',
  credit_with_additional_limit: 'Limite adicional de NuPay',
};

export const tituloDaCondicao = ({type}: CondicaoPagamentoNuPay) => TITULOS[type];

/**
 * `Object.hasOwn` rather than `in`, so that a type named like an inherited property, such as
 * "toString", isn't let through.
 */
export const condicoesDe = (resposta: unknown): CondicaoPagamentoNuPay[] =>
  isRecord(resposta)
    ? recordsOf((resposta as {conditions?: CondicaoPagamentoNuPay[] | null}).conditions).filter(condicao =>
        Object.hasOwn(TITULOS, condicao.type),
      )
    : [];

export const planosDe = ({installmentPlans}: CondicaoPagamentoNuPay) => recordsOf(installmentPlans);

/**
 * An empty list would give -Infinity, so callers check the length first.
 */
const maior = (planos: ParcelasNuPay[]) => Math.max(...planos.map(({quantity}) => quantity));

/** Such as " em até 3x sem juros ou parcelamentos em até 12x com juros". */
export function parcelamentoDoCredito(condicao: CondicaoPagamentoNuPay): string {
  const planos = planosDe(condicao);
  if (!planos.length) return '';
  const semJuros = planos.filter(({amount}) => Number(amount) === Number(condicao.amount));
  const ate = semJuros.length ? `${maior(semJuros)}x sem juros ou parcelamentos em até ` : '';
  return ` em até ${ate}${maior(planos)}x com juros`;
}

export function notaDoLimiteAdicional(condicao: CondicaoPagamentoNuPay): string {
  const planos = planosDe(condicao);
  return `A partir de ${formatCurrency(planos[0]?.amount ?? condicao.amount)} em até ${planos.length}x com juros`;
}

/** `planos` are the chosen instalments for each way to pay. */
export interface Escolha {
  tipo?: string;
  planos: Partial<Record<string, ParcelasNuPay>>;
}

/**
 * A single plan needs no picking: it is stored under its type, and the picks for other ways to pay
 * stay. With several plans or none, all earlier picks are dropped and `plano` stays open until
 * `escolherPlano` is called.
 */
export function escolherCondicao(escolha: Escolha, condicao: CondicaoPagamentoNuPay): Escolha {
  const planos = planosDe(condicao);
  return {
    tipo: condicao.type,
    planos: planos.length === 1 ? {...escolha.planos, [condicao.type]: planos[0]} : {},
  };
}

/**
 * Leaves `tipo` alone: picking a plan doesn't select the way to pay.
 */
export const escolherPlano = (escolha: Escolha, tipo: string, plano: ParcelasNuPay): Escolha => ({
  ...escolha,
  planos: {...escolha.planos, [tipo]: plano},
});

/**
 * `amount` is one instalment, so 3 of 30.10 give a total of 90.30. A quantity of 1 leaves
 * `parcelado` undefined, which lets the "À vista" texts step in.
 */
export function resumoDoPagamento(tipo: string, {quantity, amount}: ParcelasNuPay) {
  const parcelado = quantity > 1 ? `${quantity}x de ${formatCurrency(amount)}` : undefined;
  const total = formatCurrency(quantity * amount);
  if (tipo === 'debit') return {nome: 'Saldo da conta', descricao: 'À vista no débito', total};
  if (tipo === 'credit') return {nome: 'Crédito', descricao: parcelado ?? 'À vista no crédito', total};
  return {nome: 'Limite Adicional', descricao: parcelado ?? 'À vista no Limite Adicional', total};
}
