/*
 * Checks how a list that was read when the screen opened serves as the records from before a
 * submission, and when it has to be read again. `lista` is what the server holds at the moment,
 * and `ler` reads it at each call, so changing it between opening, pressing and reloading sets the
 * scene.
 */
import {dialogQueue} from '../platform/dialogQueue';
import {norvelPort} from '../platform/norvelPort';
import {session} from '../session/session';
import {sendOnceWithList} from './sendOnceWithList';
import type {ApiResponse} from './types';

const PERDIDA = {ok: false, problem: 'NETWORK_ERROR'} as const;
const ACEITA = {ok: true, status: 200, problem: null} as const;

/** Undefined while the server's list can't be read. */
let lista: string[] | undefined;
const ler = jest.fn(async (): Promise<ApiResponse<string[]>> =>
  lista ? {...ACEITA, data: [...lista]} : PERDIDA,
);
const parecidos = (lidos: string[] = []) => lidos;

beforeEach(() => {
  jest.useFakeTimers();
  norvelPort.values = {};
  // Also resets the moment until which a new reading is held back after a submission. Otherwise
  // the reading in `abrir` could still be pausing when the test goes on.
  session.raise();
  lista = [];
  ler.mockClear();
});

const passar = (milliseconds: number) => jest.advanceTimersByTimeAsync(milliseconds);

async function abrir() {
  const {reread, send} = sendOnceWithList<string[]>();
  reread(ler);
  await passar(0);
  return {
    async enviar(chave: string, answer: ApiResponse, flSoComAntes = false) {
      const fim = send(ler, {
        key: chave,
        send: async () => answer,
        similarRecords: parecidos,
        needsRecordsBefore: flSoComAntes,
      });
      // Long enough for a silent reading from the opening and another one at the press, each
      // limited to 15 seconds.
      await passar(60_000);
      return fim;
    },
  };
}

test('what was read ahead tells the new one from the old, although nothing can be read at the press', async () => {
  lista = ['antigo'];
  const {enviar} = await abrir();
  lista = undefined;
  // Not awaited yet, because it ends only after the dialog has been answered below.
  const fim = enviar('lento', PERDIDA);
  await passar(60_000);
  lista = ['antigo', 'novo'];
  const dialog = dialogQueue.current()!;
  dialogQueue.remove(dialog);
  dialog.buttons.find(({text}) => text === 'Recarregar')!.onPress!();
  expect(await fim).toEqual({end: 'enviado', record: 'novo'});
});

// The list from the opening is empty. If it were still used, 'de antes' would look new and the
// lost request would end as 'enviado'. An age of exactly 15 minutes already counts as too old.
test.each<[string, (enviar: Awaited<ReturnType<typeof abrir>>['enviar']) => Promise<unknown>]>([
  ['was read long before', async () => passar(15 * 60_000)],
  ['belongs to another session', async () => session.raise()],
  ['lacks what was sent since', async enviar => enviar('outro', ACEITA)],
])('a list that %s turns no older record into the new one', async (motivo, acontecer) => {
  const {enviar} = await abrir();
  await acontecer(enviar);
  lista = ['de antes'];
  expect((await enviar(motivo, PERDIDA)).end).toBe('falhou');
});

test('a list that stayed silent as the screen opened is asked for again at the press', async () => {
  ler.mockImplementationOnce(() => new Promise(() => {}));
  const {enviar} = await abrir();
  expect((await enviar('taxa', ACEITA, true)).end).toBe('enviado');
});

test('where the server refuses because there is none, nothing was there before', async () => {
  lista = undefined;
  ler.mockResolvedValueOnce({ok: false, status: 404, problem: 'CLIENT_ERROR'});
  const {enviar} = await abrir();
  expect((await enviar('taxa', ACEITA, true)).end).toBe('enviado');
});

test('what goes out only with the list waits for one, and no older press keeps it waiting', async () => {
  lista = undefined;
  const {enviar} = await abrir();
  expect(await enviar('taxa', ACEITA, true)).toEqual({end: 'falhou', lacksRecordsBefore: true});
  // This reading never ends, but the wait for it does after 15 seconds, so the third press can
  // read anew.
  ler.mockImplementationOnce(() => new Promise(() => {}));
  expect(await enviar('taxa', ACEITA, true)).toEqual({end: 'falhou', lacksRecordsBefore: true});
  lista = [];
  expect((await enviar('taxa', ACEITA, true)).end).toBe('enviado');
});
