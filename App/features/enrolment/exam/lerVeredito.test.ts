/*
 * The verdict may be a number or a string; null or a missing field gives undefined, not false.
 */
import {lerVeredito} from './lerVeredito';

test.each([
  [{flAprovado: 1}, true],
  [{flAprovado: '1'}, true],
  [{flAprovado: 0}, false],
  [{flAprovado: '0'}, false],
  [{flAprovado: null}, undefined],
  [{}, undefined],
  [undefined, undefined],
])('the verdict of %j', (resultado, esperado) => expect(lerVeredito(resultado)).toBe(esperado));
