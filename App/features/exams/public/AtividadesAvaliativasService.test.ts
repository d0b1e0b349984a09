/*
 * Checks the deadline texts and the joining of questionnaires with their statuses, with the clock
 * held at noon on 10 March 2026.
 */
import {AtividadesAvaliativasService} from './AtividadesAvaliativasService';
import {getInfoPrazo} from './getInfoPrazo';

beforeEach(() => {
  jest.useFakeTimers({now: new Date('2026-03-10T12:00:00-03:00')});
  // The offset counts minutes behind UTC, so 180 means UTC-3, the zone of the time set above.
  jest.spyOn(Date.prototype, 'getTimezoneOffset').mockReturnValue(180);
});
afterEach(() => jest.useRealTimers());

const INICIO = '2026-03-01T08:00:00';
/**
 * The same moment as the held clock, for the limits: an activity that starts now is open, and one
 * that ends now is closed.
 */
const AGORA = '2026-03-10T12:00:00';
const AMANHA = '2026-03-11T23:59:00';

// A later special end keeps an activity open after its normal one, with its own share: 100 / 3
// reads as 33.33%. A grade of 0 or none gives "Disponível", and without an end there is no text.
test.each([
  [{dataInicial: AMANHA}, 'Atividade inicia em 11/03/2026 23:59'],
  [{dataInicial: AGORA, dataFinal: AMANHA, notaQuestionario: 2}, 'Valendo 100% da nota até 11/03/2026 23:59'],
  [{dataInicial: INICIO, dataFinal: AMANHA, notaQuestionario: 0}, 'Disponível até 11/03/2026 23:59'],
  [{dataInicial: INICIO, dataFinal: AGORA}, 'Atividade encerrada em 10/03/2026 12:00 (Horário de Brasília)'],
  [
    {dataFinal: AGORA, especialDataFinal: AMANHA, especialPorcentagem: 100 / 3, notaQuestionario: 2},
    'Valendo 33.33% da nota até 11/03/2026 23:59',
  ],
  [{dataFinal: INICIO, especialDataFinal: AMANHA}, 'Disponível até 11/03/2026 23:59'],
  [
    {dataFinal: INICIO, especialDataFinal: AGORA},
    'Atividade encerrada em 10/03/2026 12:00 (Horário de Brasília)',
  ],
  [{dataInicial: INICIO}, ''],
])('%o: %s', (datas, prazo) => expect(getInfoPrazo({idQuestionario: 1, ...datas})).toBe(prazo));

test('a phone with another clock is told whose time an open activity names', () => {
  // 240 means UTC-4, which differs from the 180 that `beforeEach` sets again for the next test.
  jest.spyOn(Date.prototype, 'getTimezoneOffset').mockReturnValue(240);
  const aberta = {idQuestionario: 1, dataInicial: INICIO, dataFinal: AMANHA, notaQuestionario: 2};
  expect(getInfoPrazo(aberta)).toBe('Valendo 100% da nota até 11/03/2026 23:59 (Horário de Brasília)');
});

test('a row takes over its status, but keeps its own kind and place', () => {
  const {montarDadosQuestionarios} = AtividadesAvaliativasService;
  // The ids 2 and "2" must match, and questionnaire 1 must stay in the list without a status.
  const linhas = montarDadosQuestionarios(
    [{idQuestionario: 2, tipo: 'AAP'}, {idQuestionario: 1}],
    [{idQuestionario: '2', status: 'ENCERRADO', feedback: true, ...{tipo: 'OUTRO'}}],
  );
  expect(linhas).toMatchObject([
    {tipo: 'AAP', dsStatus: 'Entregue', feedback: true},
    {idQuestionario: 1, dsStatus: undefined},
  ]);
});
