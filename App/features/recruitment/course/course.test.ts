/*
 * Checks the texts made from prices, scholarships and addresses. The functions under test need no
 * server, so each table simply pairs an input with the exact text expected.
 */
import type {PoloCaptacao} from '@/api/gateway/captacaoTypes';
import {buscaNoMapa, enderecoDoPolo} from './enderecoDoPolo';
import {demaisMensalidades, legendaDaBolsa, primeiraMensalidade, SEM_VALORES} from './valoresDoCurso';

// A null fee counts as free, just like 0, while an unreadable one gives SEM_VALORES. The casts to
// never let texts through where the type wants a number, since amounts may also come as text:
// "99.9" has to give "R$ 99,90".
test.each([
  ['an amount', {cdMoeda: 'R$', vlPrimeira: 1234.5}, 'R$ 1.234,50'],
  ['an amount as a text', {cdMoeda: 'R$', vlPrimeira: '99.9' as never}, 'R$ 99,90'],
  ['a free month', {cdMoeda: 'R$', vlPrimeira: 0}, 'Gratuita'],
  ['no amount', {cdMoeda: 'R$', vlPrimeira: null}, 'Gratuita'],
  ['an unreadable amount', {cdMoeda: 'R$', vlPrimeira: 'sob consulta' as never}, SEM_VALORES],
  ['no currency', {vlPrimeira: 99}, SEM_VALORES],
  ['no price', undefined, SEM_VALORES],
])('first fee: %s', (_, preco, texto) => expect(primeiraMensalidade(preco)).toBe(texto));

// toEqual treats an undefined de like a missing one. The higher price alone isn't enough: without
// vlDemais there is nothing to show as the price to pay.
test.each([
  ['both', {cdMoeda: 'R$', vlDemaisBruto: 300, vlDemais: 189.9}, {de: 'R$ 300,00', por: 'R$ 189,90'}],
  ['no discount', {cdMoeda: 'R$', vlDemais: 189.9}, {de: undefined, por: 'R$ 189,90'}],
  ['only the price that nobody pays', {cdMoeda: 'R$', vlDemaisBruto: 300}, undefined],
  ['no currency', {vlDemaisBruto: 300, vlDemais: 189.9}, undefined],
  ['no price', undefined, undefined],
])('other fees: %s', (_, preco, valores) => expect(demaisMensalidades(preco)).toEqual(valores));

/**
 * The expected text when there is no scholarship but a campaign name.
 */
const campanha = (nome: string) =>
  `**Valor referente à campanha ${nome}. Sujeito à disponibilidade de vagas no polo e alteração anual conforme contrato de prestação de serviços educacionais.`;
/**
 * The line break and the four spaces after it belong to the expected text, so tidying them here
 * would break the comparison.
 */
const desconto = (total: string, polo: string) =>
  `**Valor com ${total}% de desconto, sendo ${polo}% da campanha promocional do polo + 10% de\n    pontualidade.`;

// The total is the scholarship plus 10, so 12.12 gives 22.12. A scholarship wins over the campaign
// name, but one of 0 counts as none and leaves the campaign text.
test.each([
  [{percentualBolsa: 15}, desconto('25', '15')],
  [{percentualBolsa: 12.12}, desconto('22.12', '12.12')],
  [{percentualBolsa: '15' as never}, desconto('25', '15')],
  [{percentualBolsa: 20, dsPreco: 'Verão'}, desconto('30', '20')],
  [{percentualBolsa: 0, dsPreco: 'Verão'}, campanha('Verão')],
  [{dsPreco: 'Verão'}, campanha('Verão')],
  [{percentualBolsa: null, dsPreco: null}, undefined],
  [undefined, undefined],
])('the scholarship of %j', (oferta, texto) => expect(legendaDaBolsa(oferta)).toBe(texto));

/**
 * The "&" and "#" in the street are there for the map search: unencoded, they would cut the
 * address short inside a query.
 */
const completo = 'Rua XV & Cia #2,120,80020-310, Curitiba - PARANÁ, BRASIL';
const rua = {dsEndereco: 'Rua XV & Cia #2', nmNumero: 120, cdCep: '80020-310'};
const estado = {nmEstado: 'PARANÁ'};
const pais = {nmPais: 'BRASIL'};

// State and country may stand beside the city or be nested in it, and both forms must give the
// same text. Missing parts take their separators with them, so no stray comma or dash remains.
test.each<[string, PoloCaptacao, string]>([
  ['beside the city', {...rua, cidade: {nmCidade: 'Curitiba'}, estado, pais}, completo],
  ['within it', {...rua, cidade: {nmCidade: 'Curitiba', estado: {...estado, pais}}}, completo],
  [
    'missing parts',
    {cdCep: '80020-310', nmNumero: null, cidade: {nmCidade: 'Curitiba'}},
    '80020-310, Curitiba',
  ],
  ['nothing', {}, ''],
])('address of a study centre with state and country %s', (_, polo, endereco) =>
  expect(enderecoDoPolo(polo)).toBe(endereco),
);

// Reading the value back through URL undoes the encoding, which proves that the address survives
// the trip whole.
test('the map search gets the whole address as one value', () =>
  expect(new URL(buscaNoMapa(completo)).searchParams.get('q')).toBe(completo));
