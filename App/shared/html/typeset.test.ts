import {typeset} from './typeset';

test('what one formula defines leaves the others as they are', () => {
  const alpha = typeset('\\alpha', false);
  expect(typeset('\\renewcommand{\\alpha}{\\beta}\\alpha', false)).not.toEqual(alpha);
  expect(typeset('\\alpha', false)).toEqual(alpha);
});
