/*
 * Checks the search by the positions of the formulas it finds; the third has no name, so only an
 * empty search lists it.
 */
import {filtrarFormulas} from './filtrarFormulas';

const formulas = [{dsFormula: 'Área do Círculo'}, {dsFormula: 'Regra da cadeia'}, {imagem: 'sem-nome.png'}];

test.each([
  ['', [0, 1, 2]],
  ['circulo ', [0]],
  ['CÍRCULO', [0]],
  ['da c', [1]],
  ['x', []],
])('"%s" finds the formulas %p', (busca, posicoes) =>
  expect(filtrarFormulas(formulas, busca)).toEqual(posicoes.map(posicao => formulas[posicao])),
);
