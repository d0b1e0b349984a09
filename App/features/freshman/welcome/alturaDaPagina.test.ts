/*
 * Checks that text which isn't a positive, finite number counts as height 0.
 */
import {alturaDaPagina} from './alturaDaPagina';

test.each([
  ['2400', 2400],
  ['0', 0],
  ['-5', 0],
  ['Infinity', 0],
  ['', 0],
  ['olá', 0],
])('a page that posts "%s" is %d high', (mensagem, altura) => expect(alturaDaPagina(mensagem)).toBe(altura));
