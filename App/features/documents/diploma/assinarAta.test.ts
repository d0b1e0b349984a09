import {MainApi} from '../../../api/main/MainApi';
import {session} from '../../../core/session/session';
import {localServer} from '../../../testing/localServer';
import {signIn} from '../../../testing/signIn';
import {assinarAta} from './assinarAta';

const server = localServer();

test('nobody signs for the next student on the phone', async () => {
  await signIn('823456-3');
  await server.control.fault('validaAceite', {hold: true});
  const assinada = assinarAta(MainApi.create());
  while (!(await server.control.received('validaAceite')).length);
  await session.signOut();
  await signIn('843456-0');
  await server.control.release();
  await assinada;
  expect(await server.control.received('aceiteNomeAta')).toEqual([]);
});
