/*
 * Checks the parts of the NuPay payment that need neither a screen nor a service: the requests,
 * the reading of the bank's answers, the offered conditions, and the student's choice with its
 * summary. Several tests are tables in which a row holds the input and the expected result. The
 * sample plans and conditions further down are shared between tests, so no test may change them in
 * place.
 */
import type {CondicaoPagamentoNuPay} from '@/api/kestraboni/financeiroTypes';
import {
  condicoesDe,
  escolherCondicao,
  escolherPlano,
  notaDoLimiteAdicional,
  parcelamentoDoCredito,
  resumoDoPagamento,
} from './condicoes';
import {type CobrancaNuPay, consultaCondicoes, corpoDoPagamento, situacaoDaAutorizacao} from './nupay';
import {situacaoDoPagamento, situacaoInicial} from './situacaoDoPagamento';

// A discounted price of 90 wins over 100, but a discounted price of 0 counts as none and the full
// 100 is asked for. The type may be a number or a text, since both find the same object key. A
// type without a class, or no type, leaves the class undefined.
test.each<[CobrancaNuPay, number, string | undefined]>([
  [{valor: 100, valorComDescontoAntecipado: 90, tipoCobranca: 1}, 90, 'M'],
  [{valor: 100, valorComDescontoAntecipado: 0, tipoCobranca: '2'}, 100, 'S'],
  [{valor: 100, tipoCobranca: 3}, 100, 'R'],
  [{valor: 100, tipoCobranca: 0}, 100, 'M'],
  [{valor: 100, tipoCobranca: 4}, 100, 'M'],
  [{valor: 100, tipoCobranca: 5}, 100, undefined],
  [{valor: 100}, 100, undefined],
])('conditions of %j are asked for %d, class %s', (cobranca, amount, classe) =>
  expect(consultaCondicoes('1-2', {boleto: 7, ...cobranca}, 21)).toEqual({
    student: '1-2',
    amount,
    head_office: 21,
    class: classe,
    service: 1,
    titles: [7],
  }),
);

// The slip 7 goes out as the text "7", while the query for conditions keeps it as a number. The
// amount is the 30 of one instalment, not the total of 90.
test('a payment names one charge, by a text, and the instalments as they were shown', () =>
  expect(corpoDoPagamento('1-2', {boleto: 7, valor: 90}, 21, 'credit', {quantity: 3, amount: 30})).toEqual({
    service: 1,
    student: '1-2',
    head_office: 21,
    method_type: 'credit',
    installments: 3,
    amount: 30,
    titles: ['7'],
  }));

// The same status can mean waiting or refusal, depending on the code inside the message. A missing
// answer counts as waiting, so one lost request doesn't end the check.
test.each([
  [undefined, 'aguardando'],
  [{status: 'authorized'}, 'autorizada'],
  [{status: 'requested_authorization', message: {code: 'pending'}}, 'aguardando'],
  [{status: 'requested_authorization', message: {code: 'access_denied'}}, 'recusada'],
  [{status: 'requested_authorization', message: {code: 'server_error'}}, 'recusada'],
  [{status: 'error', message: 'Falhou'}, 'recusada'],
])('the authorisation %j is "%s"', (status, esperada) =>
  expect(situacaoDaAutorizacao(status)).toBe(esperada),
);

/**
 * Only the end of the full text; `toContain` lets a row name just the part that matters.
 */
const verifique = 'Antes de pagar novamente, verifique no app do banco.';
// A code means that the payment is running, even with a message beside it. Without a code, a
// reason makes it failed and no reason makes it uncertain. An "error" without a reason is
// uncertain too, whereas "cancelled" is a failure with or without one.
test.each([
  [situacaoInicial({code: 'A1', message: 'Pedido'}), 'Aguardando...', undefined],
  [situacaoInicial({message: {message: 'Saldo insuficiente'}}), 'Saldo insuficiente', 'falhou'],
  [situacaoInicial(), verifique, 'incerto'],
  [situacaoDoPagamento({status: 'authorized'}), 'NuPay autorizados', undefined],
  [situacaoDoPagamento({status: 'paid'}), 'Pagamento Realizado!', 'pago'],
  [situacaoDoPagamento({status: 'error'}), verifique, 'incerto'],
  [situacaoDoPagamento({status: 'cancelled', message: 'Expirou'}), 'Expirou', 'falhou'],
  [situacaoDoPagamento({status: 'cancelled'}), 'A solicitação foi cancelada.', 'falhou'],
])('a payment at %j', (situacao, texto, fim) => {
  expect(situacao?.texto).toContain(texto);
  expect(situacao?.fim).toBe(fim);
});

// Both calls must give undefined and not a default situation, because the status screen replaces
// its text with whatever it gets.
test('an unknown status changes nothing', () => {
  expect(situacaoDoPagamento({status: 'novo'})).toBeUndefined();
  expect(situacaoDoPagamento()).toBeUndefined();
});

/**
 * The second plan costs 12 × 8.10 = 97.20 instead of 90, so it stands for instalments with
 * interest.
 */
const planos = [
  {quantity: 1, amount: 90},
  {quantity: 12, amount: 8.1},
];
const credito: CondicaoPagamentoNuPay = {type: 'credit', amount: 90, installmentPlans: planos};
/**
 * Has one plan where `credito` has two, which is the difference that `escolherCondicao` acts on.
 */
const saldo: CondicaoPagamentoNuPay = {type: 'debit', amount: 90, installmentPlans: [planos[0]]};

// Each row replaces fields of `credito`. Without the plan at the full 90 the interest-free half of
// the text disappears, and without any plans the text is empty.
test.each<[Partial<CondicaoPagamentoNuPay>, string]>([
  [{}, ' em até 1x sem juros ou parcelamentos em até 12x com juros'],
  [{installmentPlans: [planos[1]]}, ' em até 12x com juros'],
  [{installmentPlans: null}, ''],
])('a credit with %j reads "%s"', (condicao, texto) =>
  expect(parcelamentoDoCredito({...credito, ...condicao})).toBe(texto),
);

// In the second call there are no plans, so the condition's own amount of 45 takes the place of
// the first plan's.
test('the additional limit counts its plans', () => {
  expect(notaDoLimiteAdicional(credito)).toBe('A partir de R$ 90,00 em até 2x com juros');
  expect(notaDoLimiteAdicional({type: '', amount: 45})).toBe('A partir de R$ 45,00 em até 0x com juros');
});

// The null entry has to be gone before its type is read, or the filter would throw. Answers that
// hold no list give an empty one.
test('only conditions that the app can name are offered, whatever else the answer holds', () => {
  expect(condicoesDe({conditions: [credito, null, {type: 'cash'}]})).toEqual([credito]);
  for (const resposta of [undefined, 'Erro', {message: 'Erro'}, {conditions: null}])
    expect(condicoesDe(resposta)).toEqual([]);
});

// The early pick of 12 instalments is lost on choosing `credito`, which has two plans, and has to
// be made again. Choosing `saldo` afterwards adds its only plan and keeps the pick for credit.
test('a single plan is chosen with its condition; several are picked after it', () => {
  const antes = escolherPlano({planos: {}}, 'credit', planos[1]);
  const noCredito = escolherCondicao(antes, credito);
  expect(noCredito).toEqual({tipo: 'credit', planos: {}});
  const escolhido = escolherPlano(noCredito, 'credit', planos[1]);
  expect(escolherCondicao(escolhido, saldo)).toEqual({
    tipo: 'debit',
    planos: {credit: planos[1], debit: planos[0]},
  });
});

// With a quantity of 1 the text says "À vista"; with 3 it names the instalment, and the total is 3
// × 30.10 = 90.30.
test.each([
  ['debit', 1, 90, 'Saldo da conta', 'À vista no débito', 'R$ 90,00'],
  ['credit', 1, 90, 'Crédito', 'À vista no crédito', 'R$ 90,00'],
  ['credit', 3, 30.1, 'Crédito', '3x de R$ 30,10', 'R$ 90,30'],
  ['credit_with_additional_limit', 1, 90, 'Limite Adicional', 'À vista no Limite Adicional', 'R$ 90,00'],
])('the summary of %s in %d of %d', (tipo, quantity, amount, nome, descricao, total) =>
  expect(resumoDoPagamento(tipo, {quantity, amount})).toEqual({nome, descricao, total}),
);
