/*
 * Fixes how coupon answers are read, above all the ones that are empty or incomplete, and how the
 * shared text ends.
 */
import type {CupomGerado} from '@/api/main/lyceum/programasTypes';
import {cupomDe, lerGeracao, textoDoCupom} from './cupom';

// Only the first row counts: its empty code gives '' even though ANA20 follows.
test.each([
  ['the first of several rows', [{CD_CUPOM: 'ANA10'}, {CD_CUPOM: 'ANA20'}], 'ANA10'],
  ['one character', [{CD_CUPOM: 'A'}], 'A'],
  ['an empty code', [{CD_CUPOM: ''}, {CD_CUPOM: 'ANA20'}], ''],
  ['a row without a code', [{NM_INDICADO: 'Bia'}], ''],
  ['no row', [], ''],
  ['no answer', undefined, ''],
])('the coupon of %s', (_, linhas, cupom) => expect(cupomDe(linhas)).toBe(cupom));

const recusa = {retorno: 'false', mensagem: 'Você tem débitos em aberto.'};
// A refusal needs the text 'false', a reason and no coupon. With a coupon beside it the coupon
// wins, and the boolean false is not taken as a refusal.
test.each<[string, CupomGerado[] | undefined, ReturnType<typeof lerGeracao>]>([
  ['a new coupon', [{cupom: 'ANA10'}], {cupom: 'ANA10'}],
  ['a refusal', [recusa], {cupom: '', recusa: recusa.mensagem}],
  ['a refusal with a coupon beside it', [{...recusa, cupom: 'ANA10'}], {cupom: 'ANA10'}],
  ['a refusal without a reason', [{retorno: 'false', mensagem: ''}], {cupom: ''}],
  ['false as a value, which is no refusal', [{...recusa, retorno: false} as never], {cupom: ''}],
  ['an empty list', [], {cupom: ''}],
  ['nothing', undefined, {cupom: ''}],
])('the server answers with %s', (_, answer, read) => expect(lerGeracao(answer)).toEqual(read));

// The pattern is anchored at the end, so nothing may follow the code.
test('the shared text ends with the code', () =>
  expect(textoDoCupom('ANA10')).toMatch(/desconto: \n\nANA10$/));
