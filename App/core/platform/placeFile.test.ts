/*
 * Checks how file names are cleaned, and how `placeFile` finds a free place for a file.
 */
import {cleanFileName, placeFile} from './placeFile';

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

test('a file takes a free name where an older one stays or another is being written', async () => {
  // The plain name can't be freed here, so numbers are needed. The dot in the folder "v1.0" shows
  // that the number goes into the file's name, not the folder's.
  const stays = async (path: string) => path !== '/Download/v1.0/boleto.pdf';
  const place = (write = async () => {}) => placeFile('/Download/v1.0', 'boleto.pdf', stays, write);

  let finish = () => {};
  let first = Promise.resolve('');
  // Waits until the first file is being written, so that it surely holds "boleto (1).pdf" before
  // the second one looks for a place.
  await new Promise<void>(started => {
    first = place(() => {
      started();
      return new Promise(resolve => (finish = resolve));
    });
  });
  expect(await place()).toBe('/Download/v1.0/boleto (2).pdf');
  finish();
  expect(await first).toBe('/Download/v1.0/boleto (1).pdf');
  // The first file has given its place back, and `stays` says that it can be freed, so number 1 is
  // used again.
  expect(await place()).toBe('/Download/v1.0/boleto (1).pdf');
});
