/*
 * Checks how course codes and campus names are split for the analytics event, including a code
 * without an underscore, a name without a hyphen, and missing values.
 */
import {eventoDoVestibular} from './eventoDoVestibular';

test.each([
  ['EGRAD_ADM', 'MARINGÁ - PR', ['EGRAD', 'GRADUAÇÃO', 'PR']],
  ['EPOS_MBA_X', 'POLO-A - B', ['EPOS', 'PÓS-GRADUAÇÃO', 'A']],
  ['EGRAD', 'LISBOA', ['EGRAD', undefined, undefined]],
  [undefined, null, [undefined, undefined, undefined]],
])('course %s at %s', (cdCurso, nomePolo, esperado) => {
  const [{item_variant, item_category, item_category5}] = eventoDoVestibular({
    cdCandidato: 1,
    cdCurso,
    nomePolo,
  }).items;
  expect([item_variant, item_category, item_category5]).toEqual(esperado);
});
