/*
 * Runs downloads against a local server and an in-memory set of files, and checks how each one
 * ends, what is left on the phone and what the server was asked for. The helper baixar turns the
 * closing callback into a promise, so a test can compare its arguments: no message after a
 * success, a text after a failure, and the item's id in both cases.
 */
import {norvelPort} from '@/core/platform/norvelPort';
import {localServer} from '@/testing/localServer';
import {fileCache} from './ArquivoCacheOldService';
import {FileManager} from './FileManager';
import {NO_STORAGE_PERMISSION} from './texts';

const server = localServer();
/**
 * Kept so that each test starts with the original values, even after one that refused the
 * permission.
 */
const valores = norvelPort.values;

beforeEach(() => {
  norvelPort.files = {};
  norvelPort.values = valores;
});
const recusarArmazenamento = () => {
  norvelPort.values = {
    permissions: {'android.permission.WRITE_EXTERNAL_STORAGE': 'denied'},
    device: {systemVersion: '12'},
  };
};

const baixar = (nome: string) =>
  new Promise<unknown[]>(resolve => {
    const onFim = (...args: unknown[]) => resolve(args);
    void new FileManager(nome).pdfFetchSaveOrPreview(
      `http://127.0.0.1/files/a/${nome.length}.pdf`,
      () => {},
      onFim,
      7,
    );
  });

// At 50 characters the name stays whole; at 51 it is cut to 40, with the extension still at its
// end.
test('a name of more than 50 characters keeps its last 40', async () => {
  const nome = (length: number) => `${'x'.repeat(length - 4)}.pdf`;
  expect(await baixar(nome(50))).toEqual([undefined, 7]);
  expect(await baixar(nome(51))).toEqual([undefined, 7]);
  expect(Object.keys(norvelPort.files).map(path => path.replace(/^.*\//, ''))).toEqual([nome(50), nome(40)]);
});

test.each([
  ['a maintenance page', {status: 200, body: '<!doctype html><title>Em manutenção</title>'}],
  ['an error record', {status: 200, body: {erro: 'Boleto não encontrado'}}],
  ['nothing', {status: 200, body: ''}],
  ['half a file', {end: 'half' as const}],
])('%s in place of a file is a failure, and the good file of that name stays', async (_, fault) => {
  await baixar('boleto.pdf');
  // A copy, because the set of files itself may change during the second download.
  const guardados = {...norvelPort.files};
  // Otherwise the stored file would simply be opened and the server's fault never met.
  await fileCache.forgetPath(Object.keys(guardados)[0]);
  await server.control.fault('GET /files/a/', fault);
  expect(await baixar('boleto.pdf')).toEqual([expect.stringMatching('Tente|tente'), 7]);
  expect(norvelPort.files).toEqual(guardados);
});

test('a second tap joins the download that is under way', async () => {
  await Promise.all([baixar('boleto.pdf'), baixar('boleto.pdf')]);
  // Both calls end, but the server has seen one request.
  expect(await server.control.received('/files/a/')).toHaveLength(1);
});

test('a refused permission ends the download with its text', async () => {
  recusarArmazenamento();
  expect(await baixar('a.pdf')).toEqual([NO_STORAGE_PERMISSION, 7]);
});

// The slash in the name would mean a folder, so it becomes an underscore.
test('a file from Base64 is told by its path, one that cannot be written by a text or by no path', async () => {
  const gravar = async (base64: string, onFalha?: (mensagem: string) => void) => {
    const onPronto = jest.fn();
    await new FileManager('x').base64FileDownload(base64, 'contrato 1/2.pdf', onFalha, onPronto);
    return onPronto.mock.calls;
  };
  expect(await gravar(btoa('%PDF'))).toEqual([['/storage/emulated/0/Download/contrato 1_2.pdf']]);
  // Empty content writes nothing and reports an undefined path; a failed write without a failure
  // callback calls onPronto with no argument at all.
  expect(await gravar('')).toEqual([[undefined]]);
  expect(await gravar('não é Base64')).toEqual([[]]);

  const onFalha = jest.fn();
  // With a failure callback the text goes there, and onPronto isn't called.
  expect(await gravar('não é Base64', onFalha)).toEqual([]);
  recusarArmazenamento();
  expect(await gravar(btoa('%PDF'), onFalha)).toEqual([]);
  expect(onFalha.mock.calls).toEqual([[expect.any(String)], [NO_STORAGE_PERMISSION]]);
});
