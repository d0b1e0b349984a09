/*
 * Checks the cached permissions, the service switches, the test for a successful answer and the
 * token claims against a local server. Before each test a student is signed in, one permission is
 * stored and the counter is emptied, so the first cached read is answered from storage.
 */
import {act, renderHook} from '@testing-library/react-native';

import type {ApiResponse} from '@/core/http/types';
import {keyValue} from '@/core/platform/storage/keyValue';
import {GlobalContextProvider} from '@/core/session/GlobalContextProvider';
import {session} from '@/core/session/session';
import {localServer} from '@/testing/localServer';
import {signIn} from '@/testing/signIn';
import {buscarPermissoesSistema, getCachePermissoesSistema} from './permissoes';
import {RequestUtil} from './RequestUtil';
import {useServicos} from './useServicos';

const server = localServer();
const ASKED = '/permissao/autorizacao';
const requests = async () => (await server.control.received(ASKED)).length;

beforeEach(async () => {
  await signIn();
  await keyValue.multiSet([
    ['permissoes', '{"STORED":true}'],
    ['contadorResetPermissao', ''],
  ]);
});

// The empty counter becomes 1, which is odd, so storage answers. At 2 a request is sent and its
// answer stored. At 3 storage answers again, now with the server's permissions, and the number of
// requests stays at 1.
test('permissions come from storage and from the server in turn', async () => {
  expect(await getCachePermissoesSistema()).toEqual({STORED: true});
  expect([await keyValue.get('contadorResetPermissao'), await requests()]).toEqual(['1', 0]);
  expect(await getCachePermissoesSistema()).toMatchObject({ATUALIZAR_SENHA_NORVEL: true});
  expect([await keyValue.get('contadorResetPermissao'), await requests()]).toEqual(['2', 1]);
  expect(await getCachePermissoesSistema()).toMatchObject({ATUALIZAR_SENHA_NORVEL: true});
  expect(await requests()).toBe(1);
});

test('a counter that is no number leads to a request and starts anew', async () => {
  // parseInt('x') gives NaN, and NaN % 2 is never 1, so a request is sent. The counter is stored
  // as "null", which the next call counts as 0 and raises to 1, so that call reads from storage.
  await keyValue.set('contadorResetPermissao', 'x');
  expect(await getCachePermissoesSistema()).toMatchObject({ATUALIZAR_SENHA_NORVEL: true});
  expect(await keyValue.get('contadorResetPermissao')).toBe('null');
  await getCachePermissoesSistema();
  expect(await requests()).toBe(1);
});

test('a failed request falls back to the stored permissions, or to none', async () => {
  // One failure for each of the two calls below. The second call also finds a stored text that
  // can't be parsed, which leaves an empty object.
  await server.control.fault(ASKED, {status: 500, times: 2});
  expect(await buscarPermissoesSistema()).toEqual({STORED: true});
  await keyValue.set('permissoes', 'broken');
  expect(await buscarPermissoesSistema()).toEqual({});
});

test('permissions that arrive after a sign-out are not stored', async () => {
  // Holds the answer back until release, so that the sign-out falls between request and answer.
  await server.control.fault(ASKED, {hold: true});
  const late = buscarPermissoesSistema();
  await session.signOut();
  await server.control.release();
  await late;
  expect(await keyValue.get('permissoes')).toBeFalsy();
});

test('service switches hold for all screens and for the next start; after a failed request all are off', async () => {
  const {result} = await renderHook(() => useServicos(), {wrapper: GlobalContextProvider});
  await act(() => result.current.refresh());
  const {servicos, isActive} = result.current;
  // Names are compared with case, so 'palvinco' is off although 'PALVINCO' is on.
  expect(['PALVINCO', 'FLAG_NOVA_RENEGOCIACAO', 'palvinco'].map(isActive)).toEqual([true, false, false]);
  await server.control.fault('getControleServicoByPlataforma', {status: 500});
  await act(() => result.current.refresh());
  expect(result.current.isActive('PALVINCO')).toBe(false);
  // The failed refresh clears the switches in memory only; the list stored by the first refresh
  // remains.
  expect(JSON.parse((await keyValue.get('controleServicos')) ?? '')).toEqual(servicos);
});

test.each<[ApiResponse | undefined, boolean]>([
  [{ok: true, status: 200, data: [], problem: null}, true],
  [{ok: true, status: 200, data: false, problem: null}, false],
  [{ok: true, status: 200, data: 0, problem: null}, false],
  [{ok: true, status: 204, problem: null}, false],
  [{ok: false, status: 404, data: {}, problem: 'CLIENT_ERROR'}, false],
  [undefined, false],
])('an answer with content: %p, %p', (answer, expected) =>
  expect(RequestUtil().isResponseSuccess(answer)).toBe(expected),
);

test('reads the claims of the stored token', async () => {
  expect(await RequestUtil().getTokenPayload()).toMatchObject({exp: expect.any(Number)});
  // Without a token the result is null, and nothing is decoded.
  await session.clear();
  expect(await RequestUtil().getTokenPayload()).toBeNull();
});
