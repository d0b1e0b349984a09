/*
 * Pins down the pure rules of the card form: the payload for a new and for a saved card, what
 * stays out of the usage log, the first validation error, the consents on offer and which answers
 * count as a refusal. Nothing here renders a hook or sends a request. The payment tests vary one
 * shared fixture, and the validation table does the same with a valid form, so a change to either
 * fixture touches several expectations at once.
 */
import type {ApiResponse} from '@/core/http/types';
import {autorizacoesOferecidas, semRessalva} from './autorizacoes';
import {conteudoDoLog, type DadosDoPagamento, isRecusado, montarPagamento} from './pagamento';
import {type DadosAValidar, validarPagamento} from './validarPagamento';

/**
 * The e-mail 'otavio@' is invalid, so the expected payload carries the user's registered one.
 * Among the items, the null entry must be skipped, and the charge 1200777 must match the item's
 * text '1200777' to find numCobranca 2.
 */
const dados: DadosDoPagamento = {
  cobranca: {cobranca: 1200777, tipoCobranca: 1, pessoaResp: 284617, code: 'D1'},
  totais: {
    cartaoValorDocumento: 399,
    dataCalculoValor: '2026-12-23',
    origem: 'COBRANCA',
    cartaoItensCobrancas: [null as never, {cobranca: '1200777', numCobranca: 2}],
  },
  cartao: {
    nroCartao: '4111 1111 1111 1111',
    nrValidade: '12/30',
    nrCvv: '737',
    nmTitular: 'OTAVIO B PRIETO',
    docPortadorCartao: '284.617.305-26',
    salvarCartao: true,
    autorizaDebAutMensalidade: true,
    autorizaDebAutOutros: true,
  },
  endereco: {
    pais: 'Brasil',
    cep: '01310-100',
    endereco: 'Avenida Paulista',
    numero: '1000',
    complemento: '',
    uf: 'SP',
    cidade: 'São Paulo',
    bairro: 'Bela Vista',
  },
  flDadosDoAluno: false,
  email: 'otavio@',
  usuario: {nmUsuario: 'OTÁVIO PRIETO', dsEmail: 'otavio@drovenalia.example'},
};

/**
 * Common to both kinds of payment. The tests spread it first and then override what differs, so it
 * has to stay at the top of the expected object.
 */
const daCobranca = {
  email: 'otavio@drovenalia.example',
  parcelas: '01',
  valorDocumento: 399,
  codPessoaLogada: 284617,
  deviceFingerPrint: 'D1',
  dataCalculoValor: '2026-12-23',
  origem: 'COBRANCA',
  itensCobrancaTD: [{cobranca: 1200777, descricao: 'Mensalidade', valorCobrancaAPagar: 399, numCobranca: 2}],
};

// The fixture also sets autorizaDebAutOutros, and toEqual fails on an unexpected key with a value,
// so this proves that just the monthly consent goes out. The expiry '12/30' must appear in three
// forms: '1230', '12' and '2030'.
test('a new card goes out with its address and one consent', () => {
  expect(montarPagamento(dados)).toEqual({
    ...daCobranca,
    usarEnderecoRespFinanceiro: false,
    autorizaDebAutMensalidade: true,
    salvarCartao: true,
    numCartao: '4111111111111111',
    nrValidade: '1230',
    cvc2: '737',
    nomePortador: 'OTAVIO B PRIETO',
    docPortadorCartao: '284617305-26',
    mesValidadeCartao: '12',
    anoValidadeCartao: '2030',
    bairro: 'Bela Vista',
    cidade: 'São Paulo',
    estado: 'SP',
    pais: 'Brasil',
    endereco: 'Avenida Paulista',
    complemento: '',
    enderecoNumero: '1000',
    cep: '01310100',
  });
});

// The typed card stays in the fixture, which shows that its number, holder and consents are
// ignored. Empty totals leave the amount, date and origin undefined and numCobranca null; toEqual
// treats an undefined key like a missing one. With flDadosDoAluno set, town, state, country and
// street are gone too.
test('a saved card brings nothing of the new one but the security code', () => {
  const cartaoSalvo = {id: 51, final_cartao: '**** 4242', token: 'TK51'};
  const pagamento = montarPagamento({...dados, cartaoSalvo, flDadosDoAluno: true, totais: {}});
  expect(pagamento).toEqual({
    ...daCobranca,
    valorDocumento: undefined,
    dataCalculoValor: undefined,
    origem: undefined,
    itensCobrancaTD: [{cobranca: 1200777, descricao: 'Mensalidade', numCobranca: null}],
    usarEnderecoRespFinanceiro: true,
    numCartao: '**** 4242',
    cvc2: '737',
    nomePortador: 'OTÁVIO PRIETO',
    token: 'TK51',
    bairro: 'Bela Vista',
    complemento: '',
    enderecoNumero: '1000',
    cep: '01310100',
  });
});

// The first assertion makes sure that the log still has content; the second looks for pieces of
// the number, expiry, security code and token. The month keeps its quotes in the pattern, because
// a bare 12 also occurs in the charge 1200777.
test('the usage log never learns what would pay again', () => {
  const cartaoSalvo = {final_cartao: '**** 4242', token: 'TK51'};
  const logs = [dados, {...dados, cartaoSalvo}].map(um => conteudoDoLog(montarPagamento(um)));
  expect(logs.join()).toContain('"valorDocumento":399');
  expect(logs.join()).not.toMatch(/4111|4242|1230|"12"|2030|737|TK51/);
});

/**
 * Passes validation as it stands, so a row of the table states only what it changes. The empty
 * e-mail relies on the registered one.
 */
const completo: DadosAValidar = {
  nome: 'ANA',
  email: '',
  emailCadastrado: 'ana@drovenalia.example',
  endereco: {cep: '01310-100', numero: '1', uf: 'SP', cidade: 'Itu', bairro: 'Ipê'},
  flDadosDoAluno: false,
};
/**
 * Merges the change into the valid address, because the spread in the test replaces endereco as a
 * whole.
 */
const comEndereco = (endereco: DadosAValidar['endereco'], flDadosDoAluno = false) => ({
  endereco: {...completo.endereco, ...endereco},
  flDadosDoAluno,
});

// The last column is the field of the first error, or undefined if the form passes. The CEP
// '12345-67' has eight characters but seven digits, so a check of the plain length would miss it.
test.each<[string, Partial<DadosAValidar>, string | undefined]>([
  ['all there', {}, undefined],
  ['a name of two letters, before all else', {nome: 'AB', endereco: {}}, 'name'],
  ['a CEP of seven digits and its dash', comEndereco({cep: '12345-67'}), 'cep'],
  ['a registered CEP without a dash', comEndereco({cep: '01310100', pais: 'Brasil'}, true), undefined],
  ['no number', comEndereco({numero: ''}), 'numero'],
  ['no state', comEndereco({uf: ''}), 'estado'],
  ['a registered address without its country', comEndereco({pais: ''}, true), 'estado'],
  ['no town', comEndereco({cidade: ''}), 'cidade'],
  ['a district of two letters', comEndereco({bairro: 'XV'}), 'bairro'],
  ['an e-mail that is none, with none registered', {email: 'ana@', emailCadastrado: undefined}, 'email'],
  ['an own e-mail, with none registered', {email: 'ana@ana.example', emailCadastrado: undefined}, undefined],
])('%s: %#', (_, faltando, campo) => {
  // Without an error, the first key of the empty object is undefined, which matches the rows that
  // expect none.
  expect(Object.keys(validarPagamento({...completo, ...faltando}) ?? {})[0]).toBe(campo);
});

/**
 * Outros is switched off, so it appears in none of the expected lists.
 */
const permite = {
  permiteDebAutMensalidade: 'S',
  permiteDebAutAcordo: 'S',
  permiteDebAutServico: 'S',
  permiteDebAutOutros: 'N',
};
/**
 * Type and number differ in form from the other data: '3' is text, and the charge 5 must match the
 * item '5'.
 */
const acordo = {cobranca: 5, tipoCobranca: '3'};
const parcelas = (possuiParcelasAcordo: boolean) => ({
  cartaoItensCobrancas: [{cobranca: '5', possuiParcelasAcordo}],
});

test.each([
  ['a monthly fee', {cobranca: 5, tipoCobranca: 1}, parcelas(true), 'Mensalidade Servicos'],
  ['an agreement with instalments', acordo, parcelas(true), 'Mensalidade Acordo Servicos'],
  ['an agreement without', acordo, parcelas(false), 'Mensalidade Servicos'],
  ['an agreement that the totals don’t know', acordo, {}, 'Mensalidade Servicos'],
])('automatic debit for %s', (_, cobranca, totais, oferecidas) => {
  const autorizacoes = [
    {ativo: 'N', processo: 'Mensalidade'},
    {ativo: 'S', processo: 'Servico'},
  ];
  const lista = autorizacoesOferecidas({configuracao: permite, autorizacoes, totais, cobranca});
  expect(lista.map(({atributo}) => atributo.replace('autorizaDebAut', '')).join(' ')).toBe(oferecidas);
  // Only the Servico authorisation is active and that consent comes last in every row, so just the
  // last flag may be true. The inactive one for Mensalidade must not count.
  expect(lista.map(um => um.possuiAutorizacaoDebAut)).toEqual(lista.map((__, i) => i === lista.length - 1));
});

// The second remark stays because the pattern isn't global. The first is found despite its line
// break, and the spaces on both sides of it remain.
test('only the first remark leaves the consent', () =>
  expect(semRessalva('Autorizo (exceto\nrematrícula) o débito (mensal)')).toBe(
    'Autorizo  o débito (mensal)',
  ));

// Status 400 is a refusal by itself, while 500 is one only with a detailed message. An HTML body
// or a missing status leaves the outcome open.
test.each([
  [{ok: false, status: 400}, true],
  [{ok: false, status: 500, data: {mensagemDetalhada: 'Cartão não aceito.'}}, true],
  [{ok: false, status: 500, data: '<html>'}, false],
  [{ok: false}, false],
  [{ok: true, status: 200, data: {}}, false],
])('a payment with the answer %j was refused: %s', (answer, flRecusado) =>
  expect(isRecusado(answer as ApiResponse)).toBe(flRecusado),
);
