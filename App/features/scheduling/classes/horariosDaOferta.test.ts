/*
 * Checks which days and times the form offers and which body is sent for a booking. The same slots
 * run through the functions in the order the form needs: first gather the slots, then take the
 * days, then the times of one day.
 */
import {corpoDoAgendamento, diasDaOferta, horariosDoDia, horariosParaEscolher} from './horariosDaOferta';

const horario = (idOfertaAgendamento: number | string, dtOferta: string, hrInicio: string) => ({
  idOfertaAgendamento,
  dtOferta,
  hrInicio,
  hrFim: '22:00',
});
const agendado = horario(801, '2026-05-15', '08:00');
const oferta = {idOfertaAgendamento: 801, nrAno: 2026, nrSemestre: 1, cdCurso: 'ENF', cdDisciplina: 'CALC1'};
const agendamento = {...oferta, id: 9, idOfertaAgendamentoItemAluno: 90, ofertaAgendamentoItem: agendado};

/**
 * The ids mix `801` and `'801'`, which must count as the same class. The days are out of order on
 * purpose of the expected result: 15 May comes first because it appears first.
 */
const carregados = [
  horario(801, '2026-05-15', '08:00'),
  horario('801', '2026-05-12', '19:00'),
  horario(801, '2026-05-15', '14:00'),
  horario(802, '2026-05-15', '19:00'),
  horario(802, '2026-05-20', '19:00'),
];

// Class 802 adds its 19:00 slot on 15 May but not its day, 20 May. A change lists `08:00 - 22:00`
// twice, because the booked slot is added after the loaded ones without removing its equal.
it.each([
  ['a new booking', oferta, ['08:00 - 22:00', '14:00 - 22:00', '19:00 - 22:00']],
  ['a change', agendamento, ['08:00 - 22:00', '14:00 - 22:00', '19:00 - 22:00', '08:00 - 22:00']],
])(
  '%s chooses among the days of its offer in their order, then among all times of that day',
  (_, item, horas) => {
    const horarios = horariosParaEscolher(carregados, item);
    const dias = diasDaOferta(horarios, 801);
    expect(dias.map(({name}) => name)).toEqual(['15/05/2026', '12/05/2026']);
    expect(horariosDoDia(horarios, dias[0]).map(({name}) => name)).toEqual(horas);
    expect(horariosDoDia(horarios, undefined)).toEqual([]);
  },
);

it('has nothing to choose from while the slots are not there', () => {
  expect(diasDaOferta(horariosParaEscolher(undefined, agendamento), 801)).toEqual([]);
});

/**
 * Fields with fixed values, expected in the body of a new booking and of a change alike.
 */
const SEMPRE = {tpPresenca: null, flAtivo: 1, flDelete: 0, dhDelete: null};
const DA_OFERTA = {nrAno: 2026, nrSemestre: 1, cdCurso: 'ENF', cdDisciplina: 'CALC1'};

it.each([
  [
    'a new booking brings the slot back whole and leaves out what it lacks',
    {...oferta, cdCurso: null, id: null},
    {...agendado, idDesconhecido: 5},
    {...SEMPRE, nrAno: 2026, nrSemestre: 1, cdDisciplina: 'CALC1'},
  ],
  [
    'a change names the booking',
    agendamento,
    agendado,
    {...SEMPRE, ...DA_OFERTA, id: 9, idOfertaAgendamentoItemAluno: 90},
  ],
  [
    'the course and subject of the slot go first',
    oferta,
    {...agendado, cdCurso: 'FISIO', nrAno: null},
    {...SEMPRE, ...DA_OFERTA, cdCurso: 'FISIO'},
  ],
])('%s', (_, item, escolhido, corpo) => {
  // The JSON round trip drops undefined keys, so the comparison sees what a JSON request would
  // carry. In the last case `FISIO` replaces `ENF`, while the null `nrAno` falls back to 2026.
  const enviado = JSON.parse(JSON.stringify(corpoDoAgendamento(item, escolhido)));
  expect(enviado).toEqual({...corpo, ofertaAgendamentoItem: escolhido});
});
