/*
 * Checks the rules on charges with tables of cases: which payment options and slip a charge gets,
 * which new agreements are possible, what a charge costs, and how an agreement is labelled. The
 * tests of options and amounts first pass the raw charge through prepararCobrancas, as the rules
 * expect its status and its amounts as numbers.
 */
import type {Cobranca} from '@/api/main/lyceum/financeiroTypes';
import {prepararCobrancas, rotuloDoAcordo, valorDaCobranca, valorDoCartaoWeb} from './cobranca';
import {type Condicoes, opcoesDePagamento, podeAcordar, temBoleto} from './regrasDePagamento';

/**
 * The base for single changes: a case spreads it and switches on just the condition under test.
 */
const nada: Condicoes = {
  flLormi: false,
  flPermissaoPix: false,
  flNuPay: false,
  flNuPayValido: false,
  flCartaoDesativado: false,
  flCartaoWeb: false,
  flPresencial: false,
};
/**
 * flCartaoDesativado and flPresencial stay false, because these two take options away instead of
 * adding them.
 */
const tudo = {
  ...nada,
  flLormi: true,
  flPermissaoPix: true,
  flNuPay: true,
  flNuPayValido: true,
  flCartaoWeb: true,
};
const mensalidade = {tipoCobranca: 1};
/**
 * The kind is given as text here and as a number for the monthly fee, so both forms are covered.
 */
const acordo = (tipoPagamentoAcordo?: string | number) => ({tipoCobranca: '3', tipoPagamentoAcordo});

// Columns: name, charge, conditions, expected options and whether there is a slip. The order of
// the options matters, since toEqual compares arrays by position. An agreement tied to one way of
// paying keeps it even when the conditions are against it: type 7 still gives the card with cards
// switched off.
test.each<[string, Cobranca, Condicoes, string[], boolean]>([
  ['a monthly fee, nothing switched on', mensalidade, nada, [], true],
  ['with the permission for Pix', mensalidade, {...nada, flPermissaoPix: true}, ['pix'], true],
  ['everything', mensalidade, tudo, ['pix', 'cartao', 'nupay', 'cartaoWeb'], true],
  [
    'cards switched off',
    mensalidade,
    {...tudo, flCartaoDesativado: true},
    ['pix', 'nupay', 'cartaoWeb'],
    true,
  ],
  ['in person', mensalidade, {...tudo, flPresencial: true}, ['pix', 'nupay', 'cartaoWeb'], true],
  ['NuPay not valid', mensalidade, {...tudo, flNuPayValido: false}, ['pix', 'cartao', 'cartaoWeb'], true],
  ['an agreement by Pix', acordo('9'), nada, ['pix'], false],
  ['an agreement by card, in person', acordo(6), {...tudo, flPresencial: true}, ['cartao'], false],
  ['an agreement by card, cards off', acordo(7), {...tudo, flCartaoDesativado: true}, ['cartao'], false],
  ['an agreement by NuPay, not valid', acordo(8), {...tudo, flNuPayValido: false}, ['nupay'], false],
  ['an agreement by NuPay, not served by the sister', acordo(8), {...tudo, flLormi: false}, ['nupay'], false],
  ['an agreement in any way', acordo(99), tudo, ['pix', 'cartao', 'nupay', 'cartaoWeb'], true],
  ['an agreement by slip', acordo('0'), tudo, [], true],
  ['a special agreement', acordo(3), tudo, [], false],
  ['an agreement without a type', acordo(), tudo, ['pix', 'cartao', 'nupay', 'cartaoWeb'], false],
  ['an expired charge', {...mensalidade, expiraEm: -1}, tudo, [], true],
])('%s', (_, cobranca, condicoes, opcoes, boleto) => {
  // The status is derived here: expiraEm -1 makes the charge expired, which removes the options
  // but not the slip. Without expiraEm it counts as open.
  const [pronta] = prepararCobrancas([cobranca]);
  expect(opcoesDePagamento(pronta, condicoes)).toEqual(opcoes);
  expect(temBoleto(pronta)).toBe(boleto);
});

// A new agreement is held to the conditions more strictly than an existing one: type 8 with NuPay
// not valid is refused here, but keeps its option in the table above.
test.each<[string, number, Condicoes, boolean]>([
  ['by Pix', 9, nada, true],
  ['by slip', 0, nada, true],
  ['by card, in person', 7, {...nada, flPresencial: true}, true],
  ['by card, cards off', 6, {...tudo, flCartaoDesativado: true}, false],
  ['by NuPay, not served by the sister', 8, {...tudo, flLormi: false}, true],
  ['by NuPay, not valid', 8, {...tudo, flNuPayValido: false}, false],
  ['by NuPay, switched off', 8, {...tudo, flNuPay: false}, false],
])('a new agreement %s', (_, tipo, condicoes, flPode) => expect(podeAcordar(tipo, condicoes)).toBe(flPode));

// The two numbers are the usual price and the one for the web card. They differ only in the third
// row: a discount of 100 is not below the value of 100, so the renewed slip's 104.5 applies.
// JSON.parse returns `any`, which lets amounts be given as text.
test.each<[Cobranca, number, number]>([
  [{valor: 100, valorComDescontoAntecipado: 90}, 90, 90],
  [{valor: 100, valorComDescontoAntecipado: 0}, 100, 100],
  [{valor: 100, valorComDescontoAntecipado: 100, teveArrasto: 'S', valorMultaJuros: 104.5}, 100, 104.5],
  [{valor: 100, valorMultaJuros: 104.5}, 100, 100],
  [JSON.parse('{"valor": "1100.00", "valorComDescontoAntecipado": "990.00"}'), 990, 990],
  [JSON.parse('{"valor": "100.00", "valorComDescontoAntecipado": "0.00"}'), 100, 100],
  [JSON.parse('{"valor": "1.100,00", "valorComDescontoAntecipado": "990,00"}'), 990, 990],
  [JSON.parse('{"valor": "1.100,00", "valorComDescontoAntecipado": "--"}'), 1100, 1100],
])('%j costs %d, at the payment centre %d', (cobranca, valor, web) => {
  // This step turns the texts into numbers, so "1.100,00" and "1100.00" both reach the functions
  // as 1100.
  const [pronta] = prepararCobrancas([cobranca]);
  expect(valorDaCobranca(pronta)).toBe(valor);
  expect(valorDoCartaoWeb(pronta)).toBe(web);
});

// An unknown code such as 99 is shown as it is, and a charge without a type gives an empty label.
// Only type 1 adds the down payment and the instalments.
test.each<[Cobranca, string]>([
  [{tipoPagamentoAcordo: 0}, 'Boleto à vista'],
  [{tipoPagamento: 99}, '99'],
  [{}, ''],
  [{tipo_pagamento: '1', valorEntrada: 100, quantidadeParcelasAcordo: 5}, 'Boleto parc. R$ 100,00 + 5x'],
  [{tipoPagamentoAcordo: 1, qtdParcelasCartao: 3}, 'Boleto parc. 3x'],
])('%j reads "%s"', (cobranca, rotulo) => expect(rotuloDoAcordo(cobranca)).toBe(rotulo));
