/*
 * Pins down how offers become choices: which numbers of fees can be paid early, how a price splits
 * into instalments and in what order the ways to pay come. Table rows feed literal offers to the
 * functions and compare short, readable results. The `as never` casts let in values that the types
 * forbid but the functions must cope with, such as an amount as text or a null entry.
 */
import type {OfertaPagamento} from '@/api/kestraboni/financeiroTypes';
import {formasDePagamento, quantidadesPossiveis, rotuloDaQuantidade} from './antecipacao';

test.each([
  [5, {minInstallmentsToAdvance: 3}, '5 parcelas, 4 parcelas, 3 parcelas'],
  [3, {minInstallmentsToAdvance: 0}, '3 parcelas, 2 parcelas, 1 parcela'],
  [2, {minInstallmentsToAdvance: null}, '2 parcelas, 1 parcela'],
  [2, {minInstallmentsToAdvance: 3}, ''],
  [0, {}, ''],
])('of %d fees, with %j: %s', (disponiveis, ofertas, rotulos) => {
  expect(quantidadesPossiveis(disponiveis, ofertas).map(rotuloDaQuantidade).join(', ')).toBe(rotulos);
});

const preco = {id: 7, usedDiscountPercent: 10, discountAmount: 33.3, finalAmount: 300};

test.each<[string, OfertaPagamento, string[]]>([
  ['in up to three instalments', {maxInstallments: 3, parcels: [preco]}, ['300', '150', '100']],
  ['with an amount as a text', {maxInstallments: 1, parcels: [{finalAmount: '12.5' as never}]}, ['12.5']],
  ['without a price', {maxInstallments: 3, parcels: []}, []],
  ['without an amount', {maxInstallments: 3, parcels: [{id: 7}]}, []],
  ['without instalments', {maxInstallments: 0, parcels: [preco]}, []],
  ['with nothing', {}, []],
])('an offer %s', (_, oferta, valores) => {
  // Even an empty offer yields a way to pay, so the destructuring finds one; just its list of
  // instalments is empty.
  const [{parcelas}] = formasDePagamento({paymentOptions: [oferta]});
  expect(parcelas.map(({valorParcela}) => String(valorParcela))).toEqual(valores);
});

test('ways to pay come in their order, each with its discount; odd entries are passed over', () => {
  const ofertas = [
    {order: 2, paymentType: 'C'},
    null as never,
    {order: 1, paymentType: 'P', parcels: [preco]},
    {order: 3, paymentType: 'D', parcels: [{...preco, usedDiscountPercent: '7,5' as never}]},
  ];
  // `toMatchObject` compares the listed fields and ignores the others, such as the label. The 'C'
  // offer has no price, hence its discount of 0.
  expect(formasDePagamento({paymentOptions: ofertas})).toMatchObject([
    {paymentType: 'P', desconto: 10},
    {paymentType: 'C', desconto: 0},
    {paymentType: 'D', desconto: 7.5},
  ]);
  expect(formasDePagamento({})).toEqual([]);
});
