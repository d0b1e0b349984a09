/*
 * Checks how a choice of card turns into a session request and a list of methods, and how an
 * amount turns into centavos. The functions under test are pure, so the cases need no setup and
 * can run in any order.
 */
import {
  centavos,
  metodosDoCartao,
  type OpcoesDoPagamento,
  pedidoDeSessao,
  type TituloDoCartao,
} from './sessao';

/**
 * `tipoCobranca` 1 isn't an agreement, so `renegotiation` stays as the caller gives it.
 */
const titulo = {boleto: 700123, tipoCobranca: 1, valor: 100};
const CREDITO = ['credit_card', 'Cartão de Crédito'];
const DEBITO = ['debit_card', 'Cartão de Débito'];

// An unknown code such as '99' falls back to credit. In the last row `tipoPagamento` replaces the
// token only, and the name still follows 'D'.
test.each<[OpcoesDoPagamento, string[]]>([
  [{}, CREDITO],
  [{tipoPagamentoEscolhido: 'D'}, DEBITO],
  [{tipoPagamentoEscolhido: 6}, DEBITO],
  [{tipoPagamentoEscolhido: ' cartao_debito '}, DEBITO],
  [{tipoPagamentoEscolhido: 'C'}, CREDITO],
  [{tipoPagamentoEscolhido: '99'}, CREDITO],
  [{tipoPagamentoEscolhido: 'D', paymentMethod: ''}, CREDITO],
  [{tipoPagamentoEscolhido: 'C', paymentMethod: 'D'}, DEBITO],
  [{tipoPagamentoEscolhido: 'D', tipoPagamento: 'card'}, ['card', 'Cartão de Débito']],
])('%j asks for %j', (opcoes, [token, nome]) => {
  // With an empty list from the session the default methods are used, so exactly one name must be
  // left.
  expect(pedidoDeSessao(titulo, {...opcoes, numberOfParcels: 1}, '123').paymentMethod).toBe(token);
  expect(metodosDoCartao({paymentMethods: []}, opcoes).paymentMethods?.map(({name}) => name)).toEqual([nome]);
});

test('of the session’s own methods only those of the chosen kind stay, and all else beside them', () => {
  const daSessao = {paymentMethods: [{type: 'scheme', name: 'Cartão de Crédito'}], storedPaymentMethods: []};
  expect(metodosDoCartao(daSessao, {})).toEqual(daSessao);
  expect(metodosDoCartao(daSessao, {paymentMethod: 'D'})).toEqual({...daSessao, paymentMethods: []});
});

// A discounted value of 0 doesn't count as a price, and a text that isn't a number gives 0 instead
// of NaN.
test.each<[TituloDoCartao, number]>([
  [{valor: 9.9}, 990],
  [{valor: 9.9, valorComDescontoAntecipado: 0}, 990],
  [{valor: 100, valorComDescontoAntecipado: 90.05}, 9005],
  [{valor: 1.1}, 110],
  [{valor: 'R$ 10' as never}, 0],
  [{}, 0],
])('%j is charged with %d centavos', (aPagar, valor) => expect(centavos(aPagar)).toBe(valor));

// `tipoCobranca` is the text '3' here, so the agreement must be recognised from a text too.
test('an agreement is a renegotiation, whatever the caller says; titles travel as texts', () => {
  const opcoes = {numberOfParcels: 3, renegotiation: false};
  expect(pedidoDeSessao({...titulo, tipoCobranca: '3'}, opcoes, '123')).toEqual({
    titles: ['700123'],
    paymentMethod: 'credit_card',
    origin: 'NORVEL',
    autoBilling: false,
    numberOfParcels: 3,
    renegotiation: true,
    codAluno: '123',
    splitCardFundingSources: true,
  });
  // Given titles replace the slip number of `titulo`, and the numbers among them become texts.
  expect(pedidoDeSessao(titulo, {...opcoes, titles: [1, '2']}, '123')).toMatchObject({
    titles: ['1', '2'],
    renegotiation: false,
  });
});
