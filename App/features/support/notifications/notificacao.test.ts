/*
 * Checks how an event's fields become the dates, color, icon and notes of its row, mostly with
 * missing, unreadable or repeated values.
 */
import type {NotificacaoPlanoEstudo} from '@/api/main/ensino/calendario';
import {hasUserPermission} from '@/core/profile/currentProfile';
import {Colors} from '@/theme/Colors';
import {alertaDoEvento, datasDoEvento, especieDoEvento, flPedeProvaSubstitutiva} from './notificacao';

const MANHA = '2026-03-10T08:30:00';
/**
 * The same moment as MANHA, as a number: a time written without an offset has to be read as UTC-3
 * for the two to be equal.
 */
const O_MESMO = Date.parse(`${MANHA}-03:00`);

// 180 minutes behind UTC is UTC-3, so the phone is on Brasília time and the expected hours carry
// no note.
beforeEach(() => jest.spyOn(Date.prototype, 'getTimezoneOffset').mockReturnValue(180));

// An unreadable start leaves the end date alone, without a dash, and no time, since the time comes
// from the start. Two missing dates don't count as one moment.
test.each<[string, NotificacaoPlanoEstudo, ReturnType<typeof datasDoEvento>]>([
  [
    'from one day to another',
    {dhInicial: MANHA, dhFinal: '2026-03-12T23:59:00'},
    {datas: '10/03 - 12/03', hora: '08:30', flUnica: false},
  ],
  [
    'one moment, written in two ways',
    {dhInicial: MANHA, dhFinal: O_MESMO},
    {datas: '10/03', hora: '08:30', flUnica: true},
  ],
  ['no end', {dhInicial: MANHA}, {datas: '10/03', hora: '08:30', flUnica: false}],
  ['no readable start', {dhInicial: 'logo', dhFinal: MANHA}, {datas: '10/03', hora: '', flUnica: false}],
  ['no dates', {}, {datas: '', hora: '', flUnica: false}],
])('dates of an event: %s', (_, evento, esperado) => {
  expect(datasDoEvento(evento)).toEqual(esperado);
});

// “constructor” is a name that plain objects inherit, so a lookup in an object literal would find
// a function instead of falling back.
test.each([
  ['danger', Colors.redRibbon, 'flash-on'],
  ['constructor', Colors.cello, 'help'],
  [null, Colors.cello, 'help'],
])('an event of the kind %s', (tpCor, cor, icone) => {
  expect(especieDoEvento({tpCor})).toEqual({cor, icone});
});

test.each([
  ['Entrega', 'Entrega'],
  ['Atividade', undefined],
  ['', undefined],
])('the alert "%s" of an activity', (dsPlanoDeEstudoTipoAlerta, esperado) => {
  expect(alertaDoEvento({dsPlanoDeEstudoTipoEvento: 'Atividade', dsPlanoDeEstudoTipoAlerta})).toBe(esperado);
});

test.each([
  ['aluno - ead', 'SOLICITAÇÃO DE PROVA SUBSTITUTIVA', true],
  ['aluno - ead', 'Provas substitutivas', true],
  ['aluno - ead', 'PROVA BIMESTRAL', false],
  ['aluno-pos-ead', 'PROVA SUBSTITUTIVA', false],
  ['aluno - curso prof', 'PROVA SUBSTITUTIVA', false],
])('%s reads how to ask for a substitute exam at "%s": %s', (nmPerfil, subTipo, esperado) => {
  // Called for its effect, not its result: it sets the profile that the function under test reads.
  hasUserPermission({nmPerfil});
  expect(flPedeProvaSubstitutiva({dsPlanoDeEstudoSubTipoEvento: subTipo})).toBe(esperado);
});
