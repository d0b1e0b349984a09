/*
 * Covers both kinds of separator, a bare name, a folder path and null.
 */
import {nomeDoArquivo} from './nomeDoArquivo';

test.each([
  ['sae/2026/certidao.pdf', 'certidao.pdf'],
  ['C:\\sae\\2026\\foto.png', 'foto.png'],
  ['recibo.pdf', 'recibo.pdf'],
  ['sae/2026/', ''],
  [null, ''],
])('the file at %j is called %j', (caminho, nome) => expect(nomeDoArquivo(caminho)).toBe(nome));
