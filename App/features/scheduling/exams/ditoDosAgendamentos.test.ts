/*
 * Checks how a booking or cancellation that was just made is laid over the rows read from the
 * server. It must show while the row is unchanged and be dropped for good once the row differs.
 * `toBe` demands the very same array back when nothing is laid over it.
 */
import type {AgendamentoAvaliacaoDigital} from '@/api/main/agendamentoTypes';
import {ditoDosAgendamentos} from './ditoDosAgendamentos';

const livre: AgendamentoAvaliacaoDigital = {id: 1, idQuestionario: 920, flPodeAgendar: true};
const polo = {idPolo: 31, nmPolo: 'CENTRO', idQuestionario: 920};
const horario = {idHorario: 502, dtAvaliacao: '2026-05-12', hrInicial: '19:00', hrFinal: '20:30'};
/**
 * `agendado` writes no slot id to the row, so the expected fields leave it out.
 */
const {idHorario: _, ...reserva} = horario;
const agendado = {...livre, ...reserva, idPolo: 31, flAgendado: true, flPodeCancelarAgendamento: true};

const aposAgendar = (antes: AgendamentoAvaliacaoDigital) =>
  ditoDosAgendamentos.agendado(antes, polo, horario);

test.each<[string, () => void, AgendamentoAvaliacaoDigital, object]>([
  ['a booking', () => aposAgendar(livre), livre, {flAgendado: true, ...reserva, flPodeAgendar: false}],
  ['a cancellation', () => ditoDosAgendamentos.cancelado(agendado), agendado, {flAgendado: false}],
])('%s shows until the server’s row changes at all', (_, contar, antes, dito) => {
  contar();
  expect(ditoDosAgendamentos.sobre([{...antes}])).toEqual([expect.objectContaining(dito)]);
  // Staff have moved the booking meanwhile.
  const movido = [{...agendado, dtAvaliacao: '2026-05-14'}];
  expect(ditoDosAgendamentos.sobre(movido)).toBe(movido);
  // Equal to the first row again, but the change was dropped when the moved booking came in, so it
  // must not reappear.
  const depois = [{...antes}];
  expect(ditoDosAgendamentos.sobre(depois)).toBe(depois);
});

test('a slot that was booked already hides no buttons when it is booked again', () => {
  // '19:00:00' and the slot's '19:00' share hour and minute, so `agendado` returns before telling
  // anything. Otherwise the right to cancel would be hidden.
  aposAgendar({...agendado, hrInicial: '19:00:00'});
  const lidos = [{...agendado, hrInicial: '19:00:00'}];
  expect(ditoDosAgendamentos.sobre(lidos)).toBe(lidos);
});
