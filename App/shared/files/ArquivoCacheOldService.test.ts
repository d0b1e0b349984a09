/*
 * Checks when a file opens from the phone and when it is fetched again, against an in-memory set
 * of files. Most tests store an address with a path and then ask abrir which of the two sources
 * was used.
 */
import {norvelPort} from '@/core/platform/norvelPort';
import {session} from '@/core/session/session';
import {fileCache} from './ArquivoCacheOldService';

/**
 * These can be taken off the object because they are arrow functions and keep their this.
 */
const {buscarStorageArquivos, downloadViaCache, forgetPath, salvarArquivoCache} = fileCache;
const bytes = (text: string) => new Uint8Array(new TextEncoder().encode(text));
const baixar = jest.fn(async () => {});
/**
 * The download callback runs only if no usable stored file was found, so its calls tell the
 * source.
 */
const abrir = async (address: string) => {
  baixar.mockClear();
  await downloadViaCache(address, baixar);
  return baixar.mock.calls.length ? 'servidor' : 'telefone';
};

beforeEach(() => {
  norvelPort.files = {'/Download/a.pdf': bytes('%PDF'), '/Download/b.pdf': bytes('%PDF')};
});
afterEach(() => session.clear());

// The 21 saves start together, and all of them must survive in the list. With 21 others stored,
// the next save keeps only its own entry.
test('the list holds 21 files; the next one starts it afresh', async () => {
  await Promise.all(
    Array.from({length: 21}, (_, n) => salvarArquivoCache(`https://x/${n}`, `/Download/${n}`)),
  );
  expect(await buscarStorageArquivos()).toHaveLength(21);
  await salvarArquivoCache('https://x/a', '/Download/a.pdf');
  expect(await buscarStorageArquivos()).toEqual([{dsUrlApi: 'https://x/a', dsUrlLocal: '/Download/a.pdf'}]);
});

test('a file opens from the phone only while it is what its address had left there', async () => {
  await salvarArquivoCache('https://x/a', '/Download/a.pdf');
  expect(await abrir('https://x/a')).toBe('telefone');
  // Addresses are compared whole, so another query is another file.
  expect(await abrir('https://x/a?v=2')).toBe('servidor');

  // The path now belongs to the second address, and the first one must not open its file.
  await salvarArquivoCache('https://y/a', '/Download/a.pdf');
  expect(await abrir('https://x/a')).toBe('servidor');
  expect(await abrir('https://y/a')).toBe('telefone');
  await forgetPath('/Download/a.pdf');
  expect(await abrir('https://y/a')).toBe('servidor');
});

test('a deleted file is downloaded again, and found under its new name', async () => {
  // This path is in the list but not among the files on the phone.
  await salvarArquivoCache('https://x/a', '/Download/apagado.pdf');
  expect(await abrir('https://x/a')).toBe('servidor');
  // The entry with the missing file stays in the list; the search passes over it and finds the
  // second one.
  await salvarArquivoCache('https://x/a', '/Download/b.pdf');
  expect(await abrir('https://x/a')).toBe('telefone');
});

test('a page that was stored as a file is no file: it is asked for again', async () => {
  // The name says PDF but the content is a web page, so the stored entry isn't used.
  norvelPort.files['/Download/a.pdf'] = bytes('<!doctype html><title>Em manutenção</title>');
  await salvarArquivoCache('https://x/a', '/Download/a.pdf');
  expect(await abrir('https://x/a')).toBe('servidor');
});

test('nothing of it outlives the session', async () => {
  await salvarArquivoCache('https://x/a', '/Download/a.pdf');
  await session.signOut();
  expect(await abrir('https://x/a')).toBe('servidor');
});
