/*
 * Plays lost, refused and late answers against `sendOnce` and checks which end it reports and
 * often how many requests went out. A fake server hands out scripted answers and scripted looks at
 * its records, while `tentar` runs the fake clock until no timer is left. Notes about doubtful
 * submissions outlive an attempt, so the signed-in student and the looks already used up decide
 * what the next attempt does. A dialog's reply has to be arranged before the attempt that opens
 * it.
 */
import {operations} from '../hooks/operations';
import {dialogQueue} from '../platform/dialogQueue';
import {norvelPort} from '../platform/norvelPort';
import {keyValue} from '../platform/storage/keyValue';
import {session} from '../session/session';
import {ifLoaded, ifLoadedOrNone} from './ifLoaded';
import {sendOnce, type Submission} from './sendOnce';
import type {ApiResponse} from './types';

/**
 * Without a status the server may still be at work, so the next attempt goes on looking for the
 * rest of the ten seconds.
 */
const PERDIDA: ApiResponse = {ok: false, problem: 'NETWORK_ERROR'};
/**
 * A status other than 504 shows that the server has finished, so the next attempt looks only twice
 * before it sends.
 */
const ERRO: ApiResponse = {ok: false, status: 500, problem: 'SERVER_ERROR'};
const RECUSA: ApiResponse = {ok: false, status: 400, problem: 'CLIENT_ERROR', data: {message: 'já existe'}};
const ACEITA: ApiResponse = {ok: true, status: 200, problem: null};
const ILEGIVEL = undefined;
const [NADA, ANTIGO, NOVO] = [[], ['antigo'], ['antigo', 'novo']];

beforeEach(() => {
  jest.useFakeTimers();
  norvelPort.values = {};
});

/**
 * The same `cdUsuario` after a raised session is the same student signing in again, who still
 * meets the earlier notes. Another `cdUsuario` doesn't, so an id of its own keeps a case apart.
 */
const entrar = async (cdUsuario: string) => {
  session.raise();
  await keyValue.set('userDetail', JSON.stringify({cdUsuario}));
};

/** Each look at the server's records takes the next entry of `registros`. The last one stays. */
function servidor(respostas: ApiResponse[], registros: (string[] | undefined)[]) {
  // A request beyond the scripted answers gets undefined, on which `sendOnce` throws, so it can't
  // pass unnoticed.
  const send = jest.fn(async () => respostas.shift()!);
  const procurar = async () => (registros.length > 1 ? registros.shift() : registros[0]);
  return {
    send,
    async tentar(mudancas: Partial<Submission> = {}) {
      const fim = sendOnce({key: 'contrato', send, findRecords: procurar, ...mudancas});
      // `sendOnce` pauses between two looks and limits its reads by timers. Under fake timers
      // these stand still, and `fim` would never settle.
      await jest.runAllTimersAsync();
      return fim;
    },
  };
}

const responder = (texto: string) => {
  // Replies to a single dialog, because it unsubscribes at the first one. Each further question
  // needs its own call.
  const parar = dialogQueue.subscribe(() => {
    const dialog = dialogQueue.current();
    if (!dialog) return;
    parar();
    queueMicrotask(() => {
      dialogQueue.remove(dialog);
      dialog.buttons.find(({text}) => text === texto)!.onPress!();
    });
  });
};

// Counting the looks shows where the last entry falls. In the case that is still being worked on,
// one look comes before sending, two after the lost answer and six in the second try, so the tenth
// finds 'novo' and nothing goes out again. With ERRO and RECUSA it is one, two and two, then the
// second request is refused, and the sixth look finds the record all the same.
test.each<[string, ApiResponse[], (string[] | undefined)[], string[], number]>([
  ['is accepted', [ACEITA], [NADA], ['enviado'], 1],
  ['is refused, although the same words were sent before', [RECUSA], [ANTIGO], ['falhou'], 1],
  ['has arrived without an answer', [PERDIDA], [ANTIGO, NOVO], ['enviado'], 1],
  ['shows in the record two seconds late', [PERDIDA], [ANTIGO, ANTIGO, NOVO], ['enviado'], 1],
  ['has not arrived, and is sent again', [PERDIDA, ACEITA], [ANTIGO], ['falhou', 'enviado'], 2],
  [
    'is still being worked on when the second try begins',
    [PERDIDA],
    [...Array<string[]>(9).fill(NADA), NOVO],
    ['falhou', 'enviado'],
    1,
  ],
  [
    'arrives during the second try',
    [ERRO, RECUSA],
    [NADA, NADA, NADA, NADA, NADA, NOVO],
    ['falhou', 'enviado'],
    2,
  ],
])('what %s', async (_, respostas, registros, esperado, envios) => {
  await entrar(_);
  const {send, tentar} = servidor(respostas, registros);
  for (const fim of esperado) expect((await tentar()).end).toBe(fim);
  expect(send).toHaveBeenCalledTimes(envios);
});

test('while the record cannot be read nothing goes out again, not even after a restart of the app', async () => {
  await entrar('1');
  const {send, tentar} = servidor([PERDIDA, ACEITA], [ANTIGO, ILEGIVEL]);
  responder('Fechar');
  expect(await tentar()).toEqual({end: 'incerto'});

  session.raise();
  responder('Fechar');
  expect(await tentar()).toEqual({end: 'incerto'});
  expect(send).toHaveBeenCalledTimes(1);

  // Two unreadable looks lead to the dialog, and reloading then finds only 'antigo', so the end is
  // 'falhou' without sending. The note stays, and the next call finds 'novo' by it.
  const legivel = servidor([ACEITA], [ILEGIVEL, ILEGIVEL, ANTIGO, NOVO]);
  responder('Recarregar');
  expect((await legivel.tentar()).end).toBe('falhou');
  expect(await legivel.tentar()).toEqual({end: 'enviado', record: 'novo'});
  expect(legivel.send).not.toHaveBeenCalled();
});

test('what is in doubt is tried again twelve hours later, and still does not go out twice', async () => {
  await entrar('10');
  responder('Fechar');
  expect(await servidor([PERDIDA], [ANTIGO, ILEGIVEL]).tentar()).toEqual({end: 'incerto'});
  // The server's ten seconds are long over, so what prevents a second request is the stored note
  // with the id 'antigo'.
  jest.setSystemTime(Date.now() + 12 * 60 * 60 * 1000);
  const {send, tentar} = servidor([ACEITA], [NOVO]);
  expect(await tentar()).toEqual({end: 'enviado', record: 'novo'});
  expect(send).not.toHaveBeenCalled();
});

test.each<[string, ApiResponse<string[]>]>([
  ['fails', {...ERRO, data: []}],
  ['is not found, as behind a service that is gone', {...RECUSA, status: 404}],
])('a record that %s is unknown, not empty: nothing goes out again', async (caso, registro) => {
  await entrar(caso);
  const {send, tentar} = servidor([PERDIDA, ACEITA], []);
  // `ifLoaded` turns both answers into undefined, even the one with an empty list as data. Taken
  // as empty, they would let the second round send again.
  const procurar = () => ifLoaded(Promise.resolve(registro), (registros = []) => registros);
  for (const vez of ['the first try', 'another one']) {
    responder('Fechar');
    expect([vez, await tentar({recordsBefore: [], findRecords: procurar})]).toEqual([vez, {end: 'incerto'}]);
  }
  expect(send).toHaveBeenCalledTimes(1);
});

// A 404 counts as an empty list here and lets the fee go out. An error gives undefined, and so
// does silence after 15 seconds, and then nothing is sent.
test.each<[string, () => Promise<ApiResponse<string[]>>, object]>([
  ['are there', async () => ({...ACEITA, data: ANTIGO}), {end: 'enviado'}],
  ['don’t exist yet', async () => ({...RECUSA, status: 404}), {end: 'enviado'}],
  ['can’t be read', async () => ERRO, {end: 'falhou', lacksRecordsBefore: true}],
  ['never come', () => new Promise(() => {}), {end: 'falhou', lacksRecordsBefore: true}],
])('a fee, where the records from before %s', async (caso, ler, esperado) => {
  await entrar(caso);
  const {tentar} = servidor([ACEITA], []);
  const recordsBefore = () => ifLoadedOrNone(ler(), (registros = []) => registros);
  expect(await tentar({recordsBefore, needsRecordsBefore: true})).toMatchObject(esperado);
});

test('a record that stays silent keeps nobody waiting for the question', async () => {
  await entrar('7');
  responder('Fechar');
  const {tentar} = servidor([PERDIDA], []);
  expect(await tentar({recordsBefore: [], findRecords: () => new Promise(() => {})})).toEqual({
    end: 'incerto',
  });
});

test('an entry of which nobody knows since when it is there is not taken for the new one', async () => {
  await entrar('5');
  const {send, tentar} = servidor([PERDIDA, ACEITA], [ILEGIVEL, ANTIGO]);
  // Once only: the question would else come back for ever.
  responder('Recarregar');
  expect(await tentar()).toEqual({end: 'incerto'});
  // Without ids from before, the first call dropped its note when it gave up. This one therefore
  // starts afresh, with 'antigo' as a known record.
  expect((await tentar()).end).toBe('enviado');
  expect(send).toHaveBeenCalledTimes(2);
});

test('a second try is told from the first one, although nothing could be read before that', async () => {
  await entrar('9');
  // The first try has no ids to compare, but its two empty looks prove that nothing was there.
  // After two more, the second try takes the list from before as empty, so 'novo' must be its own.
  const {send, tentar} = servidor([ERRO, ERRO], [ILEGIVEL, NADA, NADA, NADA, NADA, ['novo']]);
  expect((await tentar()).end).toBe('falhou');
  expect((await tentar()).end).toBe('enviado');
  expect(send).toHaveBeenCalledTimes(2);
});

test('what there can be only one of has arrived where the server has it', async () => {
  await entrar('6');
  // A plain true counts as arrived even though the look before sending failed, because it needs no
  // comparison with older ids.
  const lidos = [ILEGIVEL, true];
  const {tentar} = servidor([PERDIDA], []);
  expect((await tentar({findRecords: async () => lidos.shift()})).end).toBe('enviado');
});

test('the next student on the phone sends his own', async () => {
  await entrar('1');
  responder('Fechar');
  await servidor([PERDIDA], [NADA, ILEGIVEL]).tentar();
  await entrar('2');
  const {send, tentar} = servidor([ACEITA], [NADA]);
  expect((await tentar()).end).toBe('enviado');
  expect(send).toHaveBeenCalledTimes(1);
});

test.each([
  ['has arrived', true],
  ['is on its way', false],
])('what %s when the student signs in again is not sent twice', async (caso, flChegou) => {
  await entrar(caso);
  const registros: string[] = [];
  let aceitar = () => undefined as void;
  const send = jest.fn(async () => {
    await new Promise<void>(resolve => (aceitar = resolve));
    registros.push(`novo ${registros.length}`);
    return ACEITA;
  });
  const enviar = async () => {
    const fim = sendOnce({key: 'contrato', send, findRecords: async () => [...registros]});
    await jest.advanceTimersByTimeAsync(0);
    // The promise is wrapped in an object, because an async function that returned it bare would
    // wait for its end, and the test could never call `aceitar`.
    return {fim};
  };
  await enviar();
  await entrar(caso);
  if (flChegou) aceitar();
  const {fim} = await enviar();
  // Longer than the ten seconds a server may work, so only waiting for the earlier request itself
  // keeps the second call from sending.
  await jest.advanceTimersByTimeAsync(30_000);
  if (!flChegou) aceitar();
  await jest.runAllTimersAsync();
  expect(await fim).toEqual({end: 'enviado', record: 'novo 0'});
  expect(send).toHaveBeenCalledTimes(1);

  // The doubt is settled by now, so the same key counts as a new submission. It is sent and ends
  // with an answer instead of a record.
  const {fim: outro} = await enviar();
  aceitar();
  expect(await outro).toEqual({end: 'enviado', answer: ACEITA});
});

test('without a network nothing has gone out, and nothing is in doubt', async () => {
  await entrar('3');
  norvelPort.values = {connected: false};
  // The unreadable records would lead to the dialog if `sendOnce` looked for them. Offline it
  // doesn't look at all.
  const {tentar} = servidor([PERDIDA], [ILEGIVEL]);
  expect((await tentar()).end).toBe('falhou');
});

test('whoever asks again meanwhile joins the one on its way', async () => {
  await entrar('4');
  const {send, tentar} = servidor([ACEITA], [NADA]);
  expect(await Promise.all([tentar(), tentar()])).toEqual([
    {end: 'enviado', answer: ACEITA},
    {end: 'enviado', answer: ACEITA},
  ]);
  expect(send).toHaveBeenCalledTimes(1);
});

test('an operation around it may have any name', async () => {
  await entrar('8');
  const {tentar} = servidor([ACEITA], [NADA]);
  expect((await operations.join('envio contrato', tentar)).end).toBe('enviado');
});
