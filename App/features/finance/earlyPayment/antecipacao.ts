/*
 * Turns the server's offers for paying fees early into choices that a screen can list. One path
 * sorts the ways to pay and splits the price of each into instalments. The other counts down the
 * numbers of fees that may be paid early and words them for display. Nothing is kept between
 * calls.
 */
import type {OfertaPagamento, OfertasPagamento} from '@/api/kestraboni/financeiroTypes';
import type {Codigo} from '@/api/types';
import {recordsOf} from '@/core/basics/recordsOf';
import {numero} from '../renegotiation/carteira';
import {centavos, emReais} from '../sums/centavos';

export interface FormaPagamentoAntecipacao {
  paymentType: string;
  label: string;
  /** In per cent. */
  desconto: number;
  parcelas: ParcelaAntecipacao[];
}

export interface ParcelaAntecipacao {
  /** The same for every number of instalments. */
  id: Codigo;
  parcelNumber: number;
  desconto: number;
  discountAmount: number;
  finalAmount: number;
  valorParcela: number;
}

const reais = (valor: number | null | undefined) => emReais(centavos(valor));

function formaPagamento({
  paymentType,
  paymentTypeDescription,
  parcels,
  maxInstallments,
}: OfertaPagamento): FormaPagamentoAntecipacao {
  // Just the first price counts. It may be missing, hence the optional chaining until an amount
  // above zero proves that it exists.
  const [preco] = recordsOf(parcels);
  const desconto = numero(preco?.usedDiscountPercent);
  const finalAmount = reais(preco?.finalAmount);
  // The student can't confirm an unknown amount.
  const quantidade = finalAmount > 0 ? Math.max(0, numero(maxInstallments)) : 0;
  // With a final amount of 300 and up to 3 instalments, `valorParcela` is 300, 150 and 100. The
  // quotient isn't rounded here, so it needs formatting before display.
  return {
    paymentType: paymentType ?? '',
    label: paymentTypeDescription ?? '',
    desconto,
    parcelas: Array.from({length: quantidade}, (_, indice) => ({
      id: preco.id ?? '',
      parcelNumber: indice + 1,
      desconto,
      discountAmount: reais(preco.discountAmount),
      finalAmount,
      valorParcela: finalAmount / (indice + 1),
    })),
  };
}

/**
 * An offer without an order counts as 0 and so comes before one with order 1.
 */
export const formasDePagamento = ({paymentOptions}: OfertasPagamento): FormaPagamentoAntecipacao[] =>
  recordsOf(paymentOptions)
    .sort((uma, outra) => Number(uma.order ?? 0) - Number(outra.order ?? 0))
    .map(formaPagamento);

export function quantidadesPossiveis(disponiveis: number, {minInstallmentsToAdvance}: OfertasPagamento) {
  // At least one fee must be chosen, even if the server sends 0 or null. With 4 available and a
  // minimum of 2, the list is 4, 3, 2; a minimum above 4 leaves it empty.
  const minimo = Math.max(1, Number(minInstallmentsToAdvance ?? 0));
  return Array.from({length: disponiveis}, (_, indice) => disponiveis - indice).filter(
    quantidade => quantidade >= minimo,
  );
}

export const rotuloDaQuantidade = (quantidade: number): string =>
  `${quantidade} ${quantidade === 1 ? 'parcela' : 'parcelas'}`;
