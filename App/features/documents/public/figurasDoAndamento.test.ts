/*
 * Pins the extension figures: the percentage is rounded and stays between 0 and 100, the hours
 * left stop at 0, and missing figures count as 0.
 */
import {figurasDoAndamento} from './figurasDoAndamento';

test.each([
  ['done in part', 30, 40, 75, 10],
  ['not begun', 0, 40, 0, 40],
  ['done and more', 45, 40, 100, 0],
  ['nothing required', 30, 0, 0, 0],
  ['half a per cent rounds up', 1, 8, 13, 7],
  ['missing figures', undefined, null, 0, 0],
])('extension hours: %s', (_, cursadasExtensao, totalExtensao, percent, aCumprir) => {
  const {extensao} = figurasDoAndamento({
    disciplinas: {cursadasExtensao},
    atv_complementares: {totalExtensao},
  });
  expect(extensao).toMatchObject({percent, aCumprir});
});
