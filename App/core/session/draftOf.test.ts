/*
 * Checks that typed texts are kept per student and id, written with a delay, and dropped when sent
 * or, if they concern other people, at a sign-out. The clock is faked, so the tests decide when a
 * delayed write happens.
 */
import {keyValue} from '../platform/storage/keyValue';
import {draftOf} from './draftOf';
import {session} from './session';

beforeEach(() => jest.useFakeTimers());

const daAna = draftOf<{resposta: string}>('respostaDigitada', '123456-7', 5044);

test('each student finds what he has typed there himself, also what an older version of the app has kept', async () => {
  await keyValue.set('respostaDigitada 123456-7 5044', '{"guardada":"","resposta":"Três páginas"}');
  expect(await daAna.read()).toEqual({guardada: '', resposta: 'Três páginas'});
  expect(await draftOf('respostaDigitada', '765432-1', 5044).read()).toBeNull();
  expect(await draftOf('respostaDigitada', '123456-7', 5045).read()).toBeNull();
});

test('the phone is written to twice a second at the most, and what was sent meanwhile does not come back', async () => {
  const set = jest.spyOn(keyValue, 'set');
  // Saves at 0, 200 and 400 ms. The timer of the first one fires at 500 ms and writes the latest
  // text, so there is one write for three saves.
  for (const resposta of ['T', 'Tr', 'Três']) {
    daAna.save({resposta});
    jest.advanceTimersByTime(200);
  }
  expect(set.mock.calls).toEqual([['respostaDigitada 123456-7 5044', '{"resposta":"Três"}']]);

  daAna.save({resposta: 'Três páginas'});
  daAna.forget();
  // Lets the timer of the forgotten text run out; it must find nothing left to write.
  jest.runAllTimers();
  expect(await daAna.read()).toBeNull();
});

test('a sign-out empties what was typed about other people, also what is still to be written', async () => {
  const responsavel = draftOf('responsavelDigitado', '123456-7', '');
  const devedor = draftOf('devedorDigitado', '123456-7', 'novo');
  responsavel.save({nome: 'Rita'});
  daAna.save({resposta: 'Três páginas'});
  // Puts the first two drafts into the storage, while the next one is still only in memory at the
  // sign-out. Both places have to be emptied.
  jest.runAllTimers();
  devedor.save({nome: 'Paulo'});
  void session.signOut();
  jest.runAllTimers();
  expect(await Promise.all([responsavel, devedor].map(draft => draft.read()))).toEqual([null, null]);
  expect(await daAna.read()).toEqual({resposta: 'Três páginas'});
});
