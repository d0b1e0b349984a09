import {lerVeredito} from './lerVeredito';

test.each([
  [{flAprovado: 1}, true],
  [{flAprovado: '1'}, true],
  [{flAprovado: 0}, false],
  [{flAprovado: '0'}, false],
  // Without a verdict the result must be undefined, not false. An applicant who has passed would otherwise be told to
  // try again, which deletes the exam.
  [{flAprovado: null}, undefined],
  [{}, undefined],
  [undefined, undefined],
])('the verdict of %j', (resultado, esperado) => expect(lerVeredito(resultado)).toBe(esperado));
