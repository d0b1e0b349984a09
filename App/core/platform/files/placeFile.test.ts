/*
 * Checks how file names are cleaned, and how `placeFile` chooses a free path, sets the older file
 * aside and brings it back after a failure. A plain record from path to content plays the folder,
 * so a test can compare all that is left in it.
 */
import {cleanFileName, type Folder, placeFile} from './placeFile';

test.each([
  ['Relatório #1 (50%) & anexo.pdf', 'Relatório #1 (50%) & anexo.pdf'],
  ['Aula 1: "Média" <x|y> o quê?*.mp3', 'Aula 1_ _Média_ _x_y_ o quê__.mp3'],
  ['../../aluno\\prova.pdf', '.._.._aluno_prova.pdf'],
  ['linha\nnova\u0000.pdf', 'linha_nova_.pdf'],
  ['.', 'arquivo'],
  ['..', 'arquivo'],
  ['', 'arquivo'],
])('the file name %j becomes %j', (name, clean) => {
  expect(cleanFileName(name)).toBe(clean);
});

/**
 * The folder's name has a dot too, while the mark must go before the file's extension.
 */
const file = (path: string) => `/Download/v1.0/${path}`;

/**
 * Paths in `foreign` play another app's files: they exist, but `move` refuses them, so `placeFile`
 * has to try the next number.
 */
function playFolder(files: Record<string, string>, foreign: string[] = []) {
  const folder: Folder = {
    path: '/Download/v1.0',
    exists: async path => path in files,
    async move(from, to) {
      if (foreign.includes(from)) return false;
      files[to] = files[from];
      delete files[from];
      return true;
    },
    remove: async path => void delete files[path],
  };
  return (write: (path: string) => Promise<void>) => placeFile(folder, 'boleto.pdf', write);
}

test('a file takes a free name where one of another app stays or another is being written', async () => {
  const place = playFolder({[file('boleto.pdf')]: ''}, [file('boleto.pdf')]);
  let finish = () => {};
  let first = Promise.resolve('');
  // Goes on once the first `write` has been called, so its path is taken by then. `finish` is set
  // in that same call, before the test continues.
  await new Promise<void>(started => {
    first = place(() => {
      started();
      return new Promise(resolve => (finish = resolve));
    });
  });
  // "boleto.pdf" belongs to another app and "boleto (1).pdf" is still being written, which leaves
  // number 2.
  expect(await place(async () => {})).toBe(file('boleto (2).pdf'));
  finish();
  expect(await first).toBe(file('boleto (1).pdf'));
  // The first call has given its path back, and its `write` stored nothing there, so number 1 is
  // free again.
  expect(await place(async () => {})).toBe(file('boleto (1).pdf'));
});

const maio = {[file('boleto.pdf')]: 'maio'};

// In the last row "maio" is first moved back over the incomplete "<html>", then set aside again
// for the new attempt, and restored when that fails as well.
test.each([
  [{}, {}],
  [maio, maio],
  // The app was ended while the file of June was arriving.
  [{[file('boleto.pdf')]: '<html>', [file('boleto (anterior).pdf')]: 'maio'}, maio],
])('a file that breaks off leaves the good one in its place: %j', async (before, after) => {
  const files: Record<string, string> = {...before};
  const interrupted = playFolder(files)(async path => {
    files[path] = 'jun';
    throw new Error('cut');
  });
  await expect(interrupted).rejects.toThrow('cut');
  expect(files).toEqual(after);
});

test('a new file takes the place of the older one of its name', async () => {
  const files = {[file('boleto.pdf')]: 'maio'};

  await playFolder(files)(async path => void (files[path] = 'junho'));
  expect(files).toEqual({[file('boleto.pdf')]: 'junho'});
});
