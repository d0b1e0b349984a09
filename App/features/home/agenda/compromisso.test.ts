/*
 * Pins down the order of appointments and the title, schedule text and colour derived for each
 * kind. The clock is frozen at one noon, since the colour depends on whether an entry ends today.
 */
import {Colors} from '@/theme/Colors';
import {buscarDadosCadaItem, type Compromisso, ordenarCompromissos} from './compromisso';

/**
 * This is 15:00 UTC, so the local date is 10 March in any zone from UTC-12 to UTC+8.
 */
const MEIO_DIA = new Date('2026-03-10T12:00:00-03:00').getTime();
/**
 * One day in milliseconds: 24 × 60 × 60 × 1000.
 */
const DIA = 86_400_000;
const {red: HOJE, scienceBlue: OUTRO_DIA, cello} = Colors;

// Fake timers also replace Date, so new Date() in the tested code gives this noon.
beforeEach(() => jest.useFakeTimers({now: MEIO_DIA}));
afterEach(() => jest.useRealTimers());

test('the earliest end comes first, equal ones stay as they came, one without an end is last', () => {
  // b and c share an end of 2 and must keep this order; the entry without dhFinal starts first to
  // prove that it moves.
  const compromissos = [
    {cdShortName: 'sem data'},
    {cdShortName: 'b', dhFinal: 2},
    {cdShortName: 'c', dhFinal: 2},
    {cdShortName: 'a', dhFinal: 1},
  ];
  expect(ordenarCompromissos(compromissos).map(({cdShortName}) => cdShortName)).toEqual([
    'a',
    'b',
    'c',
    'sem data',
  ]);
});

/**
 * Spread into several rows, which then change only the end or the alert.
 */
const prova = {dsTipoEvento: 'Prova', dsTipoAlerta: 'Disponível', dsSubtipoEvento: 'Bimestral'};

// Each row holds the test's name, the input and the expected title, schedule and colour. The live
// exam row shows that an exam outranks a live class.
test.each<[string, Compromisso, [titulo: string, horario: string, cor: string]]>([
  [
    'an exam that ends today',
    {...prova, dhFinal: MEIO_DIA},
    ['PROVA DISPONÍVEL', 'Disponível até: 10/03/2026', HOJE],
  ],
  [
    'an exam that ends tomorrow',
    {...prova, dhFinal: MEIO_DIA + DIA},
    ['PROVA DISPONÍVEL', 'Disponível até: 11/03/2026', OUTRO_DIA],
  ],
  [
    'a substitute exam of another kind of event',
    {dsTipoEvento: 'Aviso', dsSubtipoEvento: 'PROVA SUBSTITUTIVA', dhFinal: MEIO_DIA},
    ['PROVA SUBSTITUTIVA', 'Disponível até: 10/03/2026', HOJE],
  ],
  [
    'an exam held live',
    {...prova, dsTipoAlerta: 'AO VIVO', dhFinal: MEIO_DIA},
    ['PROVA DISPONÍVEL', 'Disponível até: 10/03/2026', HOJE],
  ],
  [
    'a live class: its first day',
    {dsTipoEvento: 'Aula', dsTipoAlerta: 'Ao Vivo', dhInicial: MEIO_DIA, dhFinal: MEIO_DIA + DIA},
    ['AULA AO VIVO', 'Começa em: 10/03/2026', cello],
  ],
  [
    'a live class without a first day',
    {dsTipoEvento: 'Aula ao vivo', dhFinal: MEIO_DIA},
    ['AULA AO VIVO', 'Começa em: 10/03/2026', cello],
  ],
  [
    'a kind that its alert repeats',
    {dsTipoEvento: 'Fórum', dsTipoAlerta: 'FÓRUM', dhFinal: MEIO_DIA + DIA},
    ['Fórum', 'Disponível até: 11/03/2026', OUTRO_DIA],
  ],
  [
    'a kind with another alert',
    {dsTipoEvento: 'Atividade', dsTipoAlerta: 'Entrega', dhFinal: MEIO_DIA + DIA},
    ['ATIVIDADE - ENTREGA', 'Disponível até: 11/03/2026', OUTRO_DIA],
  ],
  ['an entry without anything', {}, ['', 'Disponível até: ', OUTRO_DIA]],
])('%s', (_, compromisso, esperado) => {
  // Label and date are joined by a space, so an entry without dates expects "Disponível até: "
  // with the space at its end.
  const {titulo, descricaoHorario, data, borderColor} = buscarDadosCadaItem(compromisso);
  expect([titulo, `${descricaoHorario} ${data}`, borderColor]).toEqual(esperado);
});
