/*
 * Checks the pure parts of the rating sheet: the step for a saved record, the time sent along with
 * a rating, and the options with their emojis. No server or screen is needed, as the functions get
 * their input as arguments.
 */
import {dataHoraCliente} from './dataHoraCliente';
import {etapaAposNota, etapaDaAvaliacao, type RegistroDaAvaliacao} from './etapaDaAvaliacao';
import {opcoesComEmoji} from './opcoes';

/**
 * The closed case: rated 4, with no second rating and no comment allowed. The table spreads it and
 * overrides single fields.
 */
const registro = {id: 7, valor: 4, podeAvaliarNovamente: false, podeComentar: false};
const mensagemComentario = 'Conte mais';

/** Step, rating, comment and message of a saved record; then the step right after the rating, if another. */
test.each<[string, RegistroDaAvaliacao, unknown[], string?]>([
  ['none', null, ['NOTA', undefined, '', undefined]],
  ['an empty record', {}, ['NOTA', undefined, '', undefined]],
  [
    'one that may be given again, with a comment',
    {...registro, podeAvaliarNovamente: true, podeComentar: true, mensagemComentario},
    ['NOTA', undefined, '', undefined],
  ],
  [
    'one that may be given again, without a comment',
    {...registro, podeAvaliarNovamente: true},
    ['NOTA', undefined, '', undefined],
    'SUCESSO',
  ],
  [
    'one that waits for its comment',
    {...registro, podeComentar: true, mensagemComentario},
    ['COMENTARIO', 4, '', mensagemComentario],
  ],
  [
    'one with a comment',
    {...registro, podeComentar: true, observacao: 'Bom', mensagemComentario: ''},
    ['SUCESSO', 4, 'Bom', undefined],
  ],
  ['one that is closed', {...registro, mensagemComentario}, ['SUCESSO', 4, '', mensagemComentario]],
])('the sheet for a rating: %s', (_, salvo, [etapa, ...resto], aposNota = etapa as string) => {
  // Without a fourth entry in the row, aposNota takes the value of etapa, so both functions must
  // agree on the step.
  const estado = etapaDaAvaliacao(salvo);
  expect([estado.etapa, estado.nota, estado.comentario, estado.mensagem]).toEqual([etapa, ...resto]);
  // Right after the rating just the step may differ; the other fields must stay the same.
  expect(etapaAposNota(salvo)).toEqual({...estado, etapa: aposNota});
});

// Months count from zero in a JavaScript Date, so 1 is February.
test("the time of a rating is the phone's own, with two digits each", () => {
  expect(dataHoraCliente(new Date(2026, 1, 1, 9, 5, 7))).toBe('2026-02-01T09:05:07');
});

// The rating 7 has no emoji but stays in the list, and 5 keeps the server's 'Bom' instead of the
// built-in 'Muito bom'.
test('an emoji goes by the rating; without options of the server there are five', () => {
  expect(
    opcoesComEmoji([
      {valor: 7, descricao: 'Ótimo'},
      {valor: 5, descricao: 'Bom'},
    ]),
  ).toEqual([
    {valor: 7, descricao: 'Ótimo', emoji: undefined},
    {valor: 5, descricao: 'Bom', emoji: '😍'},
  ]);
  expect(opcoesComEmoji([]).map(({emoji, descricao}) => emoji + descricao)).toEqual([
    '😣Ruim',
    '😔Mais ou menos',
    '😐Satisfatório',
    '😃Bom',
    '😍Muito bom',
  ]);
});
