/*
 * Checks how slots are grouped into days, including counts that arrive as text or null.
 */
import {montaListaHorarios} from './diasDaAvaliacao';

// For 15 May the sum is 2 + 5 + 0 = 7; adding the text '5' unconverted would give '25'. That day
// stays first because its slot came first.
test('a day counts the free places of all its slots, and is marked by the booking that can be cancelled', () => {
  const dias = montaListaHorarios([
    {idHorario: 1, dtAvaliacao: '2026-05-15', nrVagasDisponiveis: 2},
    {idHorario: 2, dtAvaliacao: '2026-05-12', nrVagasDisponiveis: 1, flPodeCancelarAgendamento: true},
    {idHorario: 3, dtAvaliacao: '2026-05-15', nrVagasDisponiveis: '5' as unknown as number},
    {idHorario: 4, dtAvaliacao: '2026-05-15', nrVagasDisponiveis: null},
  ]);
  expect(dias).toMatchObject([
    {
      dtAvaliacao: '2026-05-15',
      vagasTotais: 7,
      collapseClass: false,
      item: [{idHorario: 1}, {idHorario: 3}, {idHorario: 4}],
    },
    {dtAvaliacao: '2026-05-12', vagasTotais: 1, collapseClass: true, item: [{idHorario: 2}]},
  ]);
});
