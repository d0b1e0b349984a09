/*
 * Plays scripted server answers and look-up results against `envioUnico`, and checks what each
 * attempt reports as well as how often something is really sent. The later tests cover a second
 * key and a change of session between two attempts.
 */
import {session} from '../session/session';
import {envioUnico} from './envioUnico';
import type {ApiResponse} from './types';

const PERDIDA: ApiResponse = {ok: false, problem: 'NETWORK_ERROR'};
const RECUSA: ApiResponse = {ok: false, status: 400, problem: 'CLIENT_ERROR', data: {message: 'já existe'}};
const ACEITA: ApiResponse = {ok: true, status: 200, problem: null};

// The columns are the title, the answers to successive sends, the results of successive look-ups,
// the expected `flEnviado` of each attempt and the number of sends. In "arrives during the second
// try" both sends fail, yet the second attempt must report true, because the third look-up finds
// the record.
test.each<[string, ApiResponse[], (boolean | undefined)[], boolean[], number]>([
  ['is accepted', [ACEITA], [], [true], 1],
  ['is refused, and sent again', [RECUSA, ACEITA], [], [false, true], 2],
  ['has arrived without an answer', [PERDIDA], [true], [true], 1],
  ['has not arrived, and is sent again', [PERDIDA, ACEITA], [false, false], [false, true], 2],
  ['arrives late', [PERDIDA], [false, true], [false, true], 1],
  ['arrives during the second try', [PERDIDA, RECUSA], [false, false, true], [false, true], 2],
  [
    'has arrived, which only a third look tells',
    [PERDIDA],
    [undefined, undefined, true],
    [false, false, true],
    1,
  ],
  ['has not arrived, which a second look tells', [PERDIDA, ACEITA], [undefined, false], [false, true], 2],
])('what %s', async (_, respostas, registros, esperado, envios) => {
  // Answers are used up in order, so a row must list one for each send it expects.
  const enviar = jest.fn(async () => respostas.shift()!);
  // Once the list is used up this gives undefined, which means that the records don't tell.
  const procurar = async () => registros.shift();
  const umaVez = envioUnico();
  const fins: boolean[] = [];
  while (fins.length < esperado.length) fins.push((await umaVez({chave: 'a', enviar, procurar})).flEnviado);
  expect(fins).toEqual(esperado);
  expect(enviar).toHaveBeenCalledTimes(envios);
});

test('another thing is sent although nobody knows what became of the first', async () => {
  const umaVez = envioUnico();
  const procurar = async () => undefined;
  await umaVez({chave: 'a', enviar: async () => PERDIDA, procurar});
  expect(await umaVez({chave: 'b', enviar: async () => RECUSA, procurar})).toEqual({
    flEnviado: false,
    answer: RECUSA,
  });
});

test('what the next student would send again under his own login stays unsent', async () => {
  const umaVez = envioUnico();
  const enviar = jest.fn(async () => PERDIDA);
  await umaVez({chave: 'a', enviar, procurar: async () => false});
  await umaVez({
    chave: 'a',
    enviar,
    procurar: async () => {
      // The session changes during the look-up. The false that follows would otherwise lead to a
      // second send, as in the table's rows.
      session.raise();
      return false;
    },
  });
  expect(enviar).toHaveBeenCalledTimes(1);
});
