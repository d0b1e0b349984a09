/*
 * Runs `baixarAbrirArquivo` against a local server and checks which callbacks the caller hears.
 * Faults set on the server and values set on `norvelPort` create the conditions, and the helper
 * `baixar` turns the callbacks into one promise. It resolves at `onEnd`, so a flow that never ends
 * shows up as a timeout.
 */
import {transferFailure} from '@/core/platform/files/transferFailure';
import {norvelPort} from '@/core/platform/norvelPort';
import {localServer} from '@/testing/localServer';
import {fileCache} from './ArquivoCacheOldService';
import {baixarAbrirArquivo} from './baixarAbrirArquivo';
import {TRANSFER_FAILED} from './texts';

const server = localServer();
const ADDRESS = 'http://127.0.0.1/files/planos/plano.pdf';
const valores = norvelPort.values;

// Without this, a denied permission or a missing viewer would carry over into the next test.
afterEach(() => {
  norvelPort.values = valores;
});

/**
 * The list holds failure messages and 'aberto' in the order they came; `onOpened` must run before
 * `onEnd` to be counted.
 */
const baixar = ({naTela = true, nmArquivo = 'plano.pdf'} = {}) =>
  new Promise<string[]>(resolve => {
    const ouvido: string[] = [];
    void baixarAbrirArquivo(() => naTela, {
      dsUrl: ADDRESS,
      fileName: nmArquivo,
      onFailure: mensagem => ouvido.push(mensagem),
      onEnd: () => resolve(ouvido),
      onOpened: () => ouvido.push('aberto'),
    });
  });
const semPermissao = {
  permissions: {'android.permission.WRITE_EXTERNAL_STORAGE': 'denied'},
  device: {systemVersion: '12'},
} as const;

// An empty list means that the flow ended with neither a failure nor an opened file, as a refusal
// or a missing viewer only shows a toast.
test.each([
  ['opens', async () => {}, ['aberto']],
  ['finds no app', async () => void (norvelPort.values = {viewer: false}), []],
  ['may not be stored', async () => void (norvelPort.values = semPermissao), []],
  ['is a page', () => server.control.fault('HEAD /files/planos/', {status: 404}), []],
  [
    'is asked for in vain',
    () => server.control.fault('HEAD /files/planos/', {end: 'cut'}),
    [transferFailure.failed],
  ],
  ['breaks off', () => server.control.fault('GET /files/planos/', {end: 'half'}), [transferFailure.failed]],
  [
    'lies on the phone and finds no app',
    async () => {
      // Here the file and its cache entry exist beforehand, so a missing viewer is heard as a
      // failure; after a fresh download the same lack gives an empty list.
      norvelPort.files['/Download/plano.pdf'] = new Uint8Array([...'%PDF'].map(c => c.charCodeAt(0)));
      await fileCache.salvarArquivoCache(ADDRESS, '/Download/plano.pdf');
      norvelPort.values = {viewer: false};
    },
    [TRANSFER_FAILED],
  ],
])('the end is told when a file %s', async (_, prepare, heard) => {
  await prepare();
  expect(await baixar()).toEqual(heard);
});

// HTML is accepted for 'pagina.html' but refused for 'plano.pdf', so the name and the type are
// judged together.
test.each([
  ['aula.mp4', 'video/mp4', ['aberto']],
  ['slides.pptx', 'application/vnd.openxmlformats-officedocument.presentationml.presentation', ['aberto']],
  ['pagina.html', 'text/html', ['aberto']],
  ['plano.pdf', 'text/html', []],
  ['plano.pdf', 'application/json', []],
])('%s of the type %s may come: %j', async (nmArquivo, tipo, ouvido) => {
  await server.control.fault('HEAD /files/planos/', {status: 200, body: '', headers: {'Content-Type': tipo}});
  expect(await baixar({nmArquivo})).toEqual(ouvido);
});

test('a file that arrives after the student has left the screen opens nothing', async () => {
  expect(await baixar({naTela: false})).toEqual([]);
});

// The two requests are one HEAD and one GET, shared by both taps.
test('a double tap is told twice, but asks for the file and opens it once', async () => {
  norvelPort.calls = [];
  expect(await Promise.all([baixar(), baixar()])).toEqual([['aberto'], ['aberto']]);
  expect(norvelPort.calls.filter(({operation}) => operation === 'open')).toHaveLength(1);
  expect(await server.control.received('/files/planos/')).toHaveLength(2);
});

test.each(['HEAD', 'GET'])(
  'a server that says nothing to %s keeps the student waiting for thirty seconds',
  async verbo => {
    await server.control.fault(`${verbo} /files/planos/`, {end: 'never'});
    // These three stay real so that the request can proceed while the clock stands still.
    jest.useFakeTimers({doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask']});
    const ouvido = jest.fn();
    const fim = baixar().then(ouvido);
    // The clock may move only once the server has the request.
    while (!(await server.control.received(`${verbo} /files/planos/`)).length);
    // 29,900 ms pass in silence; the next 100 complete the 30,000 at which the failure is told.
    await jest.advanceTimersByTimeAsync(29_900);
    expect(ouvido).not.toHaveBeenCalled();
    await jest.advanceTimersByTimeAsync(100);
    jest.useRealTimers();
    await fim;
    expect(ouvido).toHaveBeenCalledWith([transferFailure.silent]);
  },
);
