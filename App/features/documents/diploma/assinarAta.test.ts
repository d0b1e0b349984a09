/*
 * Runs assinarAta against a local server and counts the signatures that reach it. The signature
 * may be sent only after a clear answer that none exists, and only for the student who pressed.
 */
import {mainApi} from '@/api/main/MainApi';
import {session} from '@/core/session/session';
import {localServer} from '@/testing/localServer';
import {signIn} from '@/testing/signIn';
import type {Fault} from '../../../../local-server/faults';
import {assinarAta} from './assinarAta';

const server = localServer();

// Each row gives the answer to the check, the expected end and the number of signatures sent. A
// 404 with a JSON message means "none"; the same status with an HTML page proves nothing.
test.each<[string, Fault, string, number]>([
  ['nobody can tell', {status: 503, body: {message: 'Indisponível'}}, 'falhou', 0],
  ['a maintenance page comes', {status: 404, body: '<html>Manutenção</html>'}, 'falhou', 0],
  ['there is no acceptance', {status: 404, body: {message: 'Não encontrado'}}, 'enviado', 1],
  ['the acceptance is empty', {status: 200}, 'enviado', 1],
])('a press while %s', async (_, fault, fim, enviadas) => {
  await signIn('823456-3');
  await server.control.fault('validaAceite', fault);
  expect(await assinarAta(mainApi())).toBe(fim);
  expect(await server.control.received('aceiteNomeAta')).toHaveLength(enviadas);
});

test('nobody signs for the next student on the phone', async () => {
  await signIn('823456-3');
  // Holding the answer keeps the check open while the students change.
  await server.control.fault('validaAceite', {hold: true});
  const assinada = assinarAta(mainApi());
  // Waits until the check has reached the server; signing out earlier would test a different case.
  while (!(await server.control.received('validaAceite')).length);
  await session.signOut();
  await signIn('843456-0');
  await server.control.release();
  await assinada;
  expect(await server.control.received('aceiteNomeAta')).toEqual([]);
});
