/*
 * Runs a table of answers through `saysNone`, which must tell an answer that shows there is
 * nothing from one that leaves this open, such as a 401 or a 503.
 */
import {saysNone} from './saysNone';
import type {ApiResponse} from './types';

// An answer without a status counts as status 0, which is below 400, so a lost connection gives
// false.
test.each<[string, Partial<ApiResponse>, boolean]>([
  ['an empty good answer', {ok: true, status: 204}, true],
  ['a record', {ok: true, status: 200, data: {}}, false],
  ['no such record', {ok: false, status: 404, data: {message: 'Não encontrado'}}, true],
  ['a page in the place of a record', {ok: false, status: 404, data: '<html>Em manutenção</html>'}, false],
  ['a session that ran out', {ok: false, status: 401}, false],
  ['a student who may not ask', {ok: false, status: 403, data: {message: 'Acesso negado'}}, false],
  ['too many requests', {ok: false, status: 429}, false],
  ['a server in trouble', {ok: false, status: 503}, false],
  ['no answer', {ok: false}, false],
])('whether there is none: %s', (_, answer, expected) => {
  expect(saysNone(answer as ApiResponse)).toBe(expected);
});
