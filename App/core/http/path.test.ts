/*
 * Checks how `path` encodes inserted values, and which values make it refuse the whole address.
 */
import {filePath, path, raw} from './path';

/**
 * Marked `raw` so that its slashes stay; in an ordinary value `/` becomes `%2F`.
 */
const prefix = raw('/lyceum-api-controller/api');

// The same signs fare differently by position: `&`, `+` and `=` stay as they are in a path but are
// encoded after a `?`, even one that stands in an inner piece.
test.each([
  ['ordinary values', path`${prefix}/disciplina/${'GRAD-01_a.b'}/${2024}`, '/disciplina/GRAD-01_a.b/2024'],
  ['blanks and accents', path`${prefix}/cidade/${'São João d’Água'}`, '/cidade/São João d’Água'],
  ['what would change the path', path`${prefix}/x/${'../a\\b?c#d%2e\n'}`, '/x/..%2Fa%5Cb%3Fc%23d%252e%0A'],
  ['"&", "+" and "=" in a path', path`${prefix}/x/${'a&b+c=d'}`, '/x/a&b+c=d'],
  ['"&", "+" and "=" in a query', path`${prefix}/x?q=${'a&b+c=d/e'}&p=${1}`, '/x?q=a%26b%2Bc%3Dd%2Fe&p=1'],
  [
    'a query that begins in an inner piece',
    path`${path`${prefix}/x?a=1`}&b=${'1&c=2'}`,
    '/x?a=1&b=1%26c%3D2',
  ],
  ['a value that is encoded already', path`${prefix}/x/${raw('a%2Fb')}`, '/x/a%2Fb'],
  ['an empty value', path`${prefix}/x/${''}/${0}`, '/x//0'],
  ['a file in a folder', path`${prefix}/${filePath('aula 1/slides?.pdf')}`, '/aula 1/slides%3F.pdf'],
])('%s', (_, address, expected) => {
  expect(address.refused).toBe(false);
  expect(`${address}`).toBe(`/lyceum-api-controller/api${expected}`);
});

// These addresses are built along with the table, so a refusal has to show as a flag; an exception
// would keep the tests from being set up.
test.each([
  path`/x/${'.'}/y`,
  path`/x/${'..'}`,
  path`/x/${'.. '}`,
  path`/x/${raw('..')}`,
  path`/x/${filePath('aula/../../y')}`,
  path`${path`/x/${'..'}`}/y`,
  path`/x/${undefined}`,
  path`/x?q=${null}`,
])('a value that leads out of its folder or is missing is refused, wherever it stands', address => {
  expect(address.refused).toBe(true);
  expect(address.text).toBe('');
});
