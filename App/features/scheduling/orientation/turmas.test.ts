/*
 * Checks the label of a class in the menu and its hours on a booking card against the forms in
 * which dates and times arrive.
 */
import {horasDaTurma, rotuloDaTurma} from './turmas';

// Texts with a Z are moments in UTC and are expected three hours earlier: 13:00Z becomes 10:00,
// and 02:00Z on 13 May falls on 12 May.
test.each([
  [
    'calendar day and moments',
    {
      dtAgendamento: '2026-05-12',
      hrAgendamento: '2026-05-12T08:00:00',
      hrAgendamentoFim: '2026-05-12T13:00:00Z',
    },
    '12/05/2026 - 08:00 - SALA 12',
    '08:00 - 10:00',
  ],
  [
    'a moment and plain times',
    {dtAgendamento: '2026-05-13T02:00:00Z', hrAgendamento: '08:00:00', hrAgendamentoFim: '10:00'},
    '12/05/2026 - 08:00 - SALA 12',
    '08:00 - 10:00',
  ],
  ['no start', {dtAgendamento: '2026-05-12', hrAgendamentoFim: '10:00'}, '12/05/2026 - SALA 12', '10:00'],
  ['unreadable', {dtAgendamento: 'amanhã', hrAgendamento: 'cedo'}, 'SALA 12', ''],
])('a class among the open ones and in a booking: %s', (_, datas, rotulo, horas) => {
  const turma = {id: 1, nmTurma: 'SALA 12', ...datas};
  expect([rotuloDaTurma(turma), horasDaTurma(turma)]).toEqual([rotulo, horas]);
});
