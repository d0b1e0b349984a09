/*
 * Checks that a request left hanging by one student doesn't block the same video's queue for the
 * next. Both answers concern one video and so share a queue key.
 */
import {renderHook, waitFor} from '@testing-library/react-native';

import {session} from '@/core/session/session';
import {localServer} from '@/testing/localServer';
import {signIn} from '@/testing/signIn';
import {ambientacoes} from './conteudos';
import {useSalvarMarcas} from './useSalvarMarcas';

const server = localServer();
const [video] = ambientacoes;

test('the opinion of the next student waits for no answer that the former one never got', async () => {
  const {control} = server;
  const {result} = await renderHook(useSalvarMarcas);
  await signIn('473456-1');
  await control.fault('salvarAvaliacaoEspacoCalouro', {hold: true});
  const doAnterior = result.current.salvarOpiniao(video, {util: false, observacao: null});
  // The request has to reach the server before the sign-out; otherwise the session check could
  // stop it, and nothing would hang.
  await waitFor(async () => expect(await control.received('salvarAvaliacaoEspacoCalouro')).toHaveLength(1));
  await session.signOut();

  await signIn('363456-2');
  expect(await result.current.salvarOpiniao(video, {util: true, observacao: null})).toBe(true);
  // Released only after the second answer has succeeded, which proves that it didn't wait.
  await control.release();
  await doAnterior;
});
