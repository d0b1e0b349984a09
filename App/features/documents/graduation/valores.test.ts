/*
 * Checks how raw progress figures become percentages and colours, from delivered documents to
 * extension hours.
 */
import {corDoValor, documentosEntregues, exigeExtensao, extensao, percentual} from './valores';

const [vermelho, amarelo, turquesa] = ['#FF3E56', '#FFC400', '#31dcbe'];

// A null status still counts in the total: two of three give 67. One of eight is 12.5, which
// becomes 13.
test.each([
  ['one in lower case is not delivered', ['Entregue', 'Entregue', 'Entregue', 'entregue'], 75],
  ['nothing but the contract', [], undefined],
  ['two of three', ['EntregueValidado', "Entregue/Validado ''X''", null], 67],
  ['half a per cent rounds up', ['EAD_EntregueValidado', ...Array<string>(7).fill('Não Entregue')], 13],
  ['a waived one and other apostrophes', ['Dispensado', "Entregue/Validado 'X'", 'Entregue/Validado "X"'], 0],
  ['signed by the student', ['Assinado pelo Aluno/Validado'], 100],
])('documents: %s', (_, status, value) => {
  // Each case also gets a delivered contract, which must not count: alone it gives undefined and
  // not 100.
  const contrato = {doc: 'TBR_ALUNO_CONTRATO', status: 'Entregue'};
  expect(documentosEntregues([contrato, ...status.map(um => ({doc: 'RG', status: um}))])).toBe(value);
});

// Each limit belongs to the lower colour: 20 is still red, and 40 still amber.
test.each([
  [0, vermelho],
  [20, vermelho],
  [20.5, amarelo],
  [40, amarelo],
  [41, turquesa],
  [120, turquesa],
  [undefined, amarelo],
])('the colour of %p', (valor, cor) => {
  expect(corDoValor(valor)).toBe(cor);
});

test.each([
  ['42.5', 42.5],
  [0, 0],
  [null, undefined],
  ['', undefined],
  ['--', undefined],
])('a percentage that comes as %p', (valor, value) => {
  expect(percentual(valor)).toBe(value);
});

// The pairs are hours done and hours required. Without an obligation the result is 100 even for 0
// hours done. With one, 150 of 100 stops at 100, 1 of 3 gives 33, and a requirement of 0 gives 0
// instead of a division by zero.
test.each([
  ['another profile', false, 2024, [0, 100], 100],
  ['a curriculum of 2022', true, 2022, [0, 100], 100],
  ['nothing required', true, 2023, [30, 0], 0],
  ['more than required', true, 2023, [150, 100], 100],
  ['a third', true, 2024, [1, 3], 33],
])('extension hours: %s', (_, flPerfil, nrAnoCurriculo, [cursadasExtensao, totalExtensao], value) => {
  const andamento = {
    disciplinas: {cursadasExtensao},
    atv_complementares: {totalExtensao, nrAnoCurriculo},
  };
  expect(extensao(andamento, exigeExtensao(andamento, flPerfil))).toBe(value);
});

// The result must be undefined, not the 100 of an exempt student, because CartaoExtensao would
// tell that as nothing pending.
test('without a progress record nobody is free of extension hours', () => {
  expect(extensao(undefined, false)).toBeUndefined();
  expect(extensao({}, false)).toBeUndefined();
});
