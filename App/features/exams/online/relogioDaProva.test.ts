/*
 * Checks the exam's clock with plain numbers instead of timers: a record of the schedule is read
 * at a chosen moment, and the functions then tell when its time ends, runs out or calls for
 * another reading. Earlier readings are passed on as `antes`, since the count also depends on what
 * the app already knew.
 */
import type {InfoAgendamentoAvaliacao} from '@/api/main/avaliacaoTypes';
import {Colors} from '@/theme/Colors';
import {alertaDoTempo} from './alertaDoTempo';
import {esgotaEm, fimDe, isEncerrada, lerAgendamento, mudaEm, restantes, segundosDe} from './relogioDaProva';

const LIDA = 1_000_000;
/**
 * A running exam by default. `nrTempoIniciar` gives 600 seconds and `nrTempoFinalizar` 3000, so a
 * count shows which of the two was read.
 */
const info = (mais: Partial<InfoAgendamentoAvaliacao>): InfoAgendamentoAvaliacao => ({
  idQuestionarioAluno: 1,
  idQuestionario: 2,
  dsStatusAvaliacao: 'EM_ANDAMENTO',
  nrTempoIniciar: '00:10:00',
  nrTempoFinalizar: '00:50:00',
  nrTempoDecorrido: '00:10:00',
  flPodeFinalizar: true,
  ...mais,
});

// A negative time counts as used up, but an unreadable one gives NaN and not 0, so it can't be
// taken for the end.
test.each([
  ['01:02:05', 3725],
  ['00:00:00', 0],
  ['120:00:00', 432000],
  ['10:30', NaN],
  ['-00:01:00', 0],
  ['', NaN],
  [null, NaN],
])('%p is %p seconds', (tempo, segundos) => expect(segundosDe(tempo)).toBe(segundos));

test.each([
  ['NAO_DISPONIVEL', 600],
  ['LIBERADO', 3000],
  ['NAO_LIBERADO', 3000],
  ['EM_ANDAMENTO', 3000],
  ['FINALIZADO', 77],
  [null, 77],
])('the clock of "%s" counts from %i', (dsStatusAvaliacao, segundos) => {
  // The earlier reading counts from 77, so a result of 77 shows that a finished or missing status
  // keeps the count it had.
  const antes = lerAgendamento(info({nrTempoFinalizar: '00:01:17'}), LIDA);
  expect(lerAgendamento(info({dsStatusAvaliacao}), LIDA, antes)?.contagem.segundos).toBe(segundos);
});

test('a record without the time that its status needs is none', () =>
  expect(lerAgendamento(info({nrTempoFinalizar: null}), LIDA)).toBeUndefined());

test.each([
  ['keeps the end that is known', '00:49:55', 3000],
  ['counts from its question when it leaves more time', '00:50:00', 3002],
  ['counts from its question when it leaves less', '00:40:00', 2402],
])('an answer that took 8 seconds %s', (_, nrTempoFinalizar, fim) => {
  const antes = lerAgendamento(info({}), LIDA);
  // Asked at 2 s and answered at 10 s, with a known end at 3000 s. 2995 s left puts the server's
  // calculation at 5 s, within the request, so the end stays. 3000 s left would put it at 0 s and
  // 2400 s at 600 s, both outside the request, so these count from 2 s.
  const lenta = lerAgendamento(info({nrTempoFinalizar}), LIDA + 10_000, antes, LIDA + 2000);
  expect(lenta && fimDe(lenta.contagem)).toBe(LIDA + fim * 1000);
});

test('a slow first answer counts from its question, and is read again at once', () => {
  // 8 seconds are over the limit of 2 for the first record of a running exam, so `flLenta` is set
  // and the next reading is due at once.
  const lenta = lerAgendamento(info({}), LIDA + 8000, undefined, LIDA)!;
  expect(fimDe(lenta.contagem)).toBe(LIDA + 3000_000);
  expect(mudaEm(lenta)).toBe(LIDA + 8000);
  // By the known end, 2996 s left would have been calculated at 4 s, before this question at 8 s.
  // So the count starts at 8 s and ends at 3004 s.
  const rapida = lerAgendamento(info({nrTempoFinalizar: '00:49:56'}), LIDA + 8100, lenta, LIDA + 8000)!;
  expect(fimDe(rapida.contagem)).toBe(LIDA + 3004_000);
  expect(mudaEm(rapida)).toBeUndefined();
});

test('a phone whose clock was set forward keeps the time that the server tells', () => {
  const HORA = 3600_000;
  // By the old end, the 2700 s left would belong to 300 s after `LIDA`, long before this request,
  // so the count starts at the request instead.
  const depois = lerAgendamento(
    info({nrTempoFinalizar: '00:45:00'}),
    LIDA + HORA,
    lerAgendamento(info({}), LIDA),
  )!;
  expect(fimDe(depois.contagem)).toBe(LIDA + HORA + 2700_000);
});

// Only whole seconds are taken off, and the result stays between 0 and the 10 of the start.
test.each([
  [0, 10],
  [999, 10],
  [1000, 9],
  [60_000, 0],
  // Somebody has set the phone's clock back.
  [-60_000, 10],
])('%i ms after the start of a count of 10, %i are left', (passados, esperados) =>
  expect(restantes({segundos: 10, desde: LIDA}, LIDA + passados)).toBe(esperados),
);

const EM_ZERO = {nrTempoFinalizar: '00:00:00'};
const SEM_CORRER = {nrTempoDecorrido: '00:00:00'};
// The 3 seconds apply because no earlier record showed the exam as running. A running exam with
// time left counts as begun even if its elapsed time is still zero.
test.each([
  ['at the end of the count', {}, 3000_000],
  ['3 seconds after a record without time left', EM_ZERO, 3000],
  ['never before the start', {dsStatusAvaliacao: 'LIBERADO', ...EM_ZERO, ...SEM_CORRER}, undefined],
  ['also when the record came within the first second', SEM_CORRER, 3000_000],
  ['never while the exam is closed', {dsStatusAvaliacao: 'NAO_DISPONIVEL'}, undefined],
  ['never in an unknown status', {dsStatusAvaliacao: 'OUTRO'}, undefined],
])('time runs out %s', (_, mais, depois) => {
  const leitura = lerAgendamento(info(mais), LIDA);
  expect(leitura && esgotaEm(leitura)).toBe(depois && LIDA + depois);
});

test('the end that the server confirms in the same instant is a new moment', () => {
  const antes = lerAgendamento(info({}), LIDA)!;
  const fim = fimDe(antes.contagem);
  // The count ends exactly at `fim`, but the record was read 40 ms later, and the later of the two
  // moments is taken.
  expect(esgotaEm(lerAgendamento(info(EM_ZERO), fim + 40, antes, fim)!)).toBeGreaterThan(fim);
});

// At 60 s the known end still lies ahead, so the exam was closed early. At 3000 s it has been
// reached, and `isEncerrada` leaves the case to `esgotaEm`.
test.each([
  ['closed elsewhere keeps the end that it had', 60, true],
  ['closed by its end is over', 3000, false],
])('an attempt that was %s', (_, segundos, flEncerrada) => {
  const antes = lerAgendamento(info({}), LIDA)!;
  const depois = lerAgendamento(info({dsStatusAvaliacao: 'FINALIZADO'}), LIDA + segundos * 1000, antes)!;
  expect(esgotaEm(depois)).toBe(fimDe(antes.contagem));
  expect(isEncerrada(depois)).toBe(flEncerrada);
});

/**
 * 30 minutes of minimum time less the 10 elapsed leave 1200 s; one more second makes the 1201
 * expected below.
 */
const CEDO = {flPodeFinalizar: false, nrTempoPermanencia: 30};
// An awaited moment that still lies ahead is given one second more, and one that has already been
// reached a wait of 5 seconds.
test.each([
  ['a second after the opening', {dsStatusAvaliacao: 'NAO_DISPONIVEL'}, 601_000],
  ['soon, when it should be open', {dsStatusAvaliacao: 'NAO_DISPONIVEL', nrTempoIniciar: '00:00:00'}, 5000],
  ['a second after the minimum time', CEDO, 1201_000],
  ['soon, when the minimum time has passed', {...CEDO, nrTempoDecorrido: '00:30:00'}, 5000],
  ['never, when the student may finish', {...CEDO, flPodeFinalizar: true}, undefined],
  ['never, without a minimum time', {flPodeFinalizar: false}, undefined],
  ['never before the start', {...CEDO, dsStatusAvaliacao: 'LIBERADO'}, undefined],
  [
    'soon, while it may still be released',
    {dsStatusAvaliacao: 'NAO_LIBERADO', nrTolerancia: '00:03:00'},
    5000,
  ],
  [
    'never, once the tolerance is over',
    {dsStatusAvaliacao: 'NAO_LIBERADO', nrTolerancia: '00:00:00'},
    undefined,
  ],
])('the record is read again %s', (_, mais, depois) => {
  const leitura = lerAgendamento(info(mais), LIDA);
  expect(leitura && mudaEm(leitura)).toBe(depois && LIDA + depois);
});

test('after an accepted start the record is read until it says so', () => {
  const lida = (dsStatusAvaliacao: string) => lerAgendamento(info({dsStatusAvaliacao}), LIDA)!;
  // `true` says that the start was accepted, so a record that still shows the exam as not begun is
  // due again.
  expect(mudaEm(lida('LIBERADO'), true)).toBe(LIDA + 5000);
  expect(mudaEm(lida('EM_ANDAMENTO'), true)).toBeUndefined();
});

// Red includes its limit of 300 seconds while amber leaves out 600, hence the pairs on both sides
// of each limit.
test.each([
  [0, 'redRibbon', 'Faltam menos de 5 minutos.'],
  [300, 'redRibbon', 'Faltam menos de 5 minutos.'],
  [301, 'amber', 'Faltam menos de 10 minutos.'],
  [599, 'amber', 'Faltam menos de 10 minutos.'],
  [600, 'cello', undefined],
] as const)('%i seconds left are shown in %s, and told', (segundos, cor, dsAlerta) =>
  expect(alertaDoTempo(segundos)).toEqual({cor: Colors[cor], dsAlerta}),
);
