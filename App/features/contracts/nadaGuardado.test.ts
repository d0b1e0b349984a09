/*
 * Checks which answers to "who is stored?" prove that nobody is: an empty good answer or a 404,
 * but no other refusal, server error or silence.
 */
import type {ApiResponse} from '../../core/http/types';
import {nadaGuardado} from './nadaGuardado';

test.each<[string, Partial<ApiResponse>, boolean]>([
  ['an empty good answer', {ok: true, status: 204}, true],
  ['a stored record', {ok: true, status: 200, data: {}}, false],
  ['no such record', {ok: false, status: 404}, true],
  ['a session that ran out', {ok: false, status: 401}, false],
  ['too many requests', {ok: false, status: 429}, false],
  ['a server in trouble', {ok: false, status: 503}, false],
  ['no answer', {ok: false}, false],
])('whether nobody is stored: %s', (_, resposta, esperado) => {
  // The cast allows cases without all fields; the last one has no `status`, which then counts as
  // 0.
  expect(nadaGuardado(resposta as ApiResponse)).toBe(esperado);
});
