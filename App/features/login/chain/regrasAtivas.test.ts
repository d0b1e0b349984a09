/*
 * Checks which access rules count as active, with the clock fixed at noon so that each limit can
 * be hit exactly. Most cases send a single rule through `flAtiva` and vary one field, while the
 * last test passes a mixed list to see what is dropped and in which order the rest comes back.
 */
import type {Regra} from '@/api/main/acessoTypes';
import {gerenciarRegrasAtivas} from './regrasAtivas';

// A Wednesday, by the phone's own clock.
const AGORA = new Date(2026, 4, 13, 12, 0, 0);
const agora = AGORA.getTime();
const DIAS = ['flDomingo', 'flSegunda', 'flTerca', 'flQuarta', 'flQuinta', 'flSexta', 'flSabado'];
const semana = (ligado: boolean) => Object.fromEntries(DIAS.map(dia => [dia, ligado]));

beforeEach(() => jest.useFakeTimers({now: AGORA}));
afterEach(() => jest.useRealTimers());

/**
 * 'CPA' is a code the app knows, so only the period decides unless a case brings its own
 * `cdRegra`. `includes` compares by identity: the entry itself has to come back, not a copy.
 */
const flAtiva = (regra: Partial<Regra>) => {
  const entrada = {regra: {cdRegra: 'CPA', ...regra}};
  return gerenciarRegrasAtivas([entrada])?.includes(entrada);
};

// In the last case `flPeriodoAtivo` is missing, so neither the end long past nor the broken
// schedule is looked at.
test.each([
  ['a code with text around it', {cdRegra: 'X_CPA_2026'}, true],
  ['the same in lower case', {cdRegra: 'cpa'}, false],
  ['a web key', {cdRegra: 'OUTRA', dsUrl: '/#!/access.rules.quiz-nps?x'}, true],
  ['neither', {cdRegra: 'OUTRA', dsUrl: '/#!/outra'}, false],
  ['no active period, whatever else it says', {dhPeriodoFinal: 1, dsConfigPeriodo: '{'}, true],
])('a rule with %s', (_, regra, expected) => expect(flAtiva(regra)).toBe(expected));

/**
 * Turns a local time into UTC text, which gives the same local time when read back. The date is
 * irrelevant, as only the second of the day counts.
 */
const hora = (horas: number, minutos = 0, segundos = 0) =>
  new Date(2020, 0, 1, horas, minutos, segundos).toISOString();
/**
 * Sets bounds for Wednesday alone, the day of the fixed clock.
 */
const janela = (inicio: unknown, fim: unknown, dias: object = semana(true)) =>
  JSON.stringify({...dias, startTime: {flQuarta: inicio}, endTime: {flQuarta: fim}});

// The period excludes its end, but the weekly window includes both bounds. Noon is second 43200,
// so a window closing at 12:00:00 is still open, and one closing at 11:59:59, second 43199, is
// not. From 22:00 to 13:00 the start, 79200, is already greater than 43200.
test.each([
  ['ends at this very millisecond', {dhPeriodoFinal: agora}, false],
  ['has no end', {dhPeriodoFinal: undefined}, false],
  ['begins at this very millisecond', {dhPeriodoInicial: agora}, true],
  ['begins later', {dhPeriodoInicial: agora + 1}, false],
  ['has an empty weekly window', {dsConfigPeriodo: ''}, true],
  ['has an unreadable one', {dsConfigPeriodo: '{'}, false],
  ['has one with every day off', {dsConfigPeriodo: JSON.stringify(semana(false))}, true],
  ['leaves today out', {dsConfigPeriodo: janela(hora(8), hora(18), {flTerca: true})}, false],
  ['is open now', {dsConfigPeriodo: janela(hora(8), hora(18))}, true],
  ['opens now', {dsConfigPeriodo: janela(hora(12), hora(18))}, true],
  ['closes now', {dsConfigPeriodo: janela(hora(8), hora(12))}, true],
  ['has just closed', {dsConfigPeriodo: janela(hora(8), hora(11, 59, 59))}, false],
  ['runs over midnight', {dsConfigPeriodo: janela(hora(22), hora(13))}, false],
  ['has a bound without an offset', {dsConfigPeriodo: janela('2020-01-01T12:00:00', hora(18))}, true],
  ['has no bound for today', {dsConfigPeriodo: janela(undefined, hora(18))}, false],
])('a rule whose period %s', (_, regra, expected) =>
  expect(flAtiva({flPeriodoAtivo: true, dhPeriodoFinal: agora + 1, ...regra})).toBe(expected),
);

test('one rule that cannot be read leaves the others in their order', () => {
  const [primeira, ultima] = [{regra: {cdRegra: 'QUIZ_NPS'}}, {regra: {cdRegra: 'CPA'}}];
  // Its schedule isn't valid JSON, which has to cost this rule alone and not throw for the whole
  // list.
  const ilegivel = {
    regra: {cdRegra: 'CPA', flPeriodoAtivo: true, dhPeriodoFinal: agora + 1, dsConfigPeriodo: '?'},
  };
  expect(gerenciarRegrasAtivas([primeira, null, {}, ilegivel, ultima])).toEqual([primeira, ultima]);
  expect(gerenciarRegrasAtivas({message: 'erro'})).toBeUndefined();
});
