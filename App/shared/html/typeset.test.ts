/*
 * Checks that typeset carries nothing over between formulas, by comparing a plain alpha before and
 * after others that define commands, set labels or fail.
 */
import {typeset} from './typeset';

test('what one formula defines leaves the others as they are', () => {
  const alpha = typeset('\\alpha', false);
  expect(typeset('\\renewcommand{\\alpha}{\\beta}\\alpha', false)).not.toEqual(alpha);
  expect(typeset('\\alpha', false)).toEqual(alpha);
  expect(typeset('\\label{a}\\alpha', false)).toEqual(alpha);
  expect(typeset('\\label{a}\\alpha', false)).toEqual(alpha);
});

// The first and last also define a command before they fail, so the final comparison shows that it
// is forgotten. The rule covers 25 × 600 = 15000 squares.
test.each([
  ['a sign that no font has', '\\renewcommand{\\alpha}{\\beta} 300 €'],
  ['a symbol of Word’s own', '2 \uf0b4 3'],
  ['a drawing larger than a page', '\\rule{25em}{600em}'],
  ['a definition that calls itself', '\\def\\alpha{\\frac{\\alpha}{2}}\\alpha'],
])('%s leaves a formula as its source, and the next one right', (_, tex) => {
  const alpha = typeset('\\alpha', false);
  expect(typeset(tex, false)).toBeNull();
  expect(typeset('\\alpha', false)).toEqual(alpha);
});
