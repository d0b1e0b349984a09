/*
 * Keeps a reading and a sending request open across a sign-out, and checks that only the reading
 * fails.
 */
import {mainApi} from '@/api/main/MainApi';
import {localServer} from '@/testing/localServer';
import {signIn} from '@/testing/signIn';
import {session} from '../session/session';

const server = localServer();
const arrived = async (name: string) => {
  while (!(await server.control.received(name)).length);
};

test('what a student was reading ends with his session; what he sent goes on', async () => {
  await signIn('123456-7');
  await server.control.fault('getDadosCadastrais', {end: 'never'});
  await server.control.fault('fazerArrasto', {hold: true});
  const api = mainApi();
  const reading = api.getDadosCadastrais();
  const sending = api.fazerArrasto({boleto: 7001});
  // Both requests must have reached the server before the sign-out, or it wouldn't meet them while
  // they are open.
  await Promise.all([arrived('getDadosCadastrais'), arrived('fazerArrasto')]);
  await session.signOut();
  expect((await reading).ok).toBe(false);
  // The held answer is let go only now, so the sending has outlived the session.
  await server.control.release();
  expect((await sending).ok).toBe(true);
});
