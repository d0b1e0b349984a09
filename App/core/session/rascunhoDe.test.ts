/*
 * Checks that a draft is found only under its own name, student and id, that quick typing leads to
 * a single write, and that a forgotten draft stays away. Time is faked, so delayed writes happen
 * only when a test moves the clock.
 */
import {keyValue} from '../platform/storage/keyValue';
import {rascunhoDe} from './rascunhoDe';

beforeEach(() => jest.useFakeTimers());

const daAna = rascunhoDe<{resposta: string}>('respostaDigitada', '123456-7', 5044);

test('each student finds what he has typed there himself, also what an older version of the app has kept', async () => {
  await keyValue.set('respostaDigitada 123456-7 5044', '{"guardada":"","resposta":"Três páginas"}');
  expect(await daAna.ler()).toEqual({guardada: '', resposta: 'Três páginas'});
  expect(await rascunhoDe('respostaDigitada', '765432-1', 5044).ler()).toBeNull();
  expect(await rascunhoDe('respostaDigitada', '123456-7', 5045).ler()).toBeNull();
});

test('the phone is written to twice a second at the most, and what was sent meanwhile does not come back', async () => {
  const set = jest.spyOn(keyValue, 'set');
  for (const resposta of ['T', 'Tr', 'Três']) {
    daAna.gravar({resposta});
    jest.advanceTimersByTime(200);
  }
  // The clock stands at 600 ms after three saves, and only the last text was written.
  expect(set.mock.calls).toEqual([['respostaDigitada 123456-7 5044', '{"resposta":"Três"}']]);

  daAna.gravar({resposta: 'Três páginas'});
  daAna.esquecer();
  // A write still pending from the save must not bring the text back.
  jest.runAllTimers();
  expect(await daAna.ler()).toBeNull();
});
