/*
 * Checks which field values count as filled in.
 */
import type {AliadoPlanoDeEstudo} from '@/api/ava/projetoDeVida';
import {isPreenchido, NOVO} from './formularioDoAliado';

const ana = {NM_ALIADO: 'Ana', TP_GRAU_PARENTESCO: 'Tia', NR_TELEFONE: '(44) 99911-2233', NM_EMAIL: 'a@b'};

test.each<[object, boolean]>([
  [{}, true],
  [{NR_TELEFONE: 44999112233}, true],
  [{NM_ALIADO: '  '}, false],
  [{NM_EMAIL: null}, false],
])('an ally with %j can be saved: %s', (campos, esperado) => {
  // Later spreads win, so each case changes only its own fields of a complete ally. `{}` leaves
  // Ana as she is.
  const aliado = {...NOVO, ...ana, ...campos} as AliadoPlanoDeEstudo;
  expect(isPreenchido(aliado)).toBe(esperado);
});
