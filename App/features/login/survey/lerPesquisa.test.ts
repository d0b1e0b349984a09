/*
 * Checks how a rule's parameters become a survey, above all when a score is required, and how
 * scores are colored.
 */
import {corDaNota, lerPesquisa} from './lerPesquisa';

/**
 * The scores stand in both forms, because `lerPesquisa` parses the list's text but looks at the
 * hash to see whether a score is asked for.
 */
const opcoes = (vlParametro: string) => ({
  parametroRegraList: [{nmParametro: 'opcoes', vlParametro}],
  parametroRegraHash: {opcoes: vlParametro},
});

test.each([
  ['a list of scores asks for one', opcoes('[0,"10"]'), {notas: [0, '10'], flNotaObrigatoria: true}],
  ['no score can be asked for without a tile', opcoes('[]'), {notas: [], flNotaObrigatoria: false}],
  ['an unreadable list gives none', opcoes('0 a 10'), {notas: [], flNotaObrigatoria: false}],
  ['a list must be one', opcoes('{"0":1}'), {notas: [], flNotaObrigatoria: false}],
  [
    'yes or no alone needs no score',
    {parametroRegraHash: {exibeOpcoesSimNao: 'S'}},
    {flSimNao: true, flNotaObrigatoria: false},
  ],
  ['a rule without parameters shows a text field', {}, {flSimNao: false, flNotaObrigatoria: false}],
])('%s', (_, parametros, pesquisa) => {
  // Only the fields named in a case are compared.
  expect(lerPesquisa({cdRegra: 'QUIZ_NPS', ...parametros})).toMatchObject(pesquisa);
});

test('scores go from red to green', () => {
  expect([0, '5', 10].map(corDaNota)).toEqual(['rgb(255, 0, 0)', 'rgb(127.5, 127.5, 0)', 'rgb(0, 255, 0)']);
});
