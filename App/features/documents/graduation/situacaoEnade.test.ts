/*
 * Checks the text and colour that situacaoEnade gives for a date, an exemption and an attendance,
 * seen from one fixed moment.
 */
import {situacaoEnade} from './situacaoEnade';

/**
 * Written out rather than taken from Colors, so that a changed theme colour fails here.
 */
const [vermelho, amarelo, turquesa] = ['#FF3E56', '#FFC400', '#31dcbe'];
// Already the 23rd in London.
const agora = Date.parse('2026-11-22T22:30:00-03:00');

// The first row has an attendance of 'S' and still expects no exam taken, as a date to come wins.
// The row for today would fail if days were counted in UTC.
test.each([
  ['tomorrow', {data: '2026-11-23', dispensado: 'N', compareceu: 'S'}, 'Não realizou a prova', amarelo],
  ['today', {data: '2026-11-22', dispensado: 'N', compareceu: 'N'}, 'Não realizou a prova', amarelo],
  ['exempt', {data: '2026-11-21', dispensado: 'S', compareceu: 'N'}, 'Item completo', turquesa],
  ['attended', {data: '2026-11-21', dispensado: 'N', compareceu: 'S'}, 'Item completo', turquesa],
  [
    'missed',
    {data: '2026-11-21T13:00:00', dispensado: 'N', compareceu: 'N'},
    'Item incompleto favor regularizar',
    vermelho,
  ],
  ['unknown', {data: '2026-11-21', dispensado: 'N'}, 'Entrar em contato com o Polo', amarelo],
  ['attended, without a date', {dispensado: 'N', compareceu: 'S'}, 'Item completo', turquesa],
])('the exam: %s', (_, enade, statusAluno, cor) => {
  expect(situacaoEnade([enade], agora)).toEqual({enade, statusAluno, cor});
});

test('no record, or one that tells nothing, gives no status', () => {
  const nada = {enade: {}, statusAluno: '', cor: amarelo};
  expect(situacaoEnade([], agora)).toEqual(nada);
  expect(situacaoEnade([{data: '2026-11-21', dispensado: null}], agora)).toEqual(nada);
});
