import {usaCarrevo} from './usaCarrevo';

test.each([
  ['101;DIR', 'DIR', true],
  ['101;DIR', '10', false],
  // Entries are compared with their spaces.
  ['101; DIR', 'DIR', false],
  [101, '101', true],
  [' todos ', 'DIR', true],
  ['TODOS', undefined, true],
  ['TODOS;101', 'DIR', false],
  ['101;', undefined, false],
  ['', undefined, false],
  [undefined, 'DIR', false],
])('courses %p, student of %p: %p', (PARAM_CD_CURSO_CARREVO, cdCurso, expected) =>
  expect(usaCarrevo({PARAM_CD_CURSO_CARREVO}, cdCurso)).toBe(expected),
);

test('without parameters everybody uses the older portal', () => expect(usaCarrevo(null, 'DIR')).toBe(false));
