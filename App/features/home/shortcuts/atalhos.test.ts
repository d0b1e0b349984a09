/*
 * Checks how the shortcuts are ordered, moved and measured. Lists are written as words in a
 * string, turned into menu entries by `menus` and back into a string by `titulos`, so each case
 * reads as plain text.
 */
import {Dimensions} from 'react-native';

import type {MenuItem} from '@/navigation/menu/MenuItem';
import {type AtalhosHome, mover, ordenarAtalhos} from './atalhos';
import {medirAtalhos} from './medidas';

/**
 * Titles left out here have no default position and so come last, in catalogue order.
 */
const POSICOES: Record<string, number> = {Financeiro: 1, Notas: 4, Biblioteca: 5};
/**
 * Splitting an empty string gives one empty word; the filter drops it, so '' stands for an empty
 * list.
 */
const menus = (texto: string): AtalhosHome =>
  texto
    .split(' ')
    .filter(Boolean)
    .map(title => ({id: title, title, flPosicaoHomeDefault: POSICOES[title]}) as MenuItem);
const titulos = (atalhos: AtalhosHome) => atalhos.map(({title}) => title).join(' ');

test.each([
  ['no order', '', 'Acordo Biblioteca Financeiro Matriz Notas', 'Financeiro Notas Biblioteca Acordo Matriz'],
  ['a new entry', 'Notas Financeiro', 'Biblioteca Financeiro Notas', 'Notas Financeiro Biblioteca'],
  ['a withdrawn entry', 'Notas Matriz Financeiro', 'Financeiro Notas', 'Notas Financeiro'],
  ['an empty catalogue', 'Notas Financeiro', '', ''],
])('order of the shortcuts with %s', (_, ordem, catalogo, esperado) =>
  expect(titulos(ordenarAtalhos(menus(ordem), menus(catalogo)))).toBe(esperado),
);

test.each([
  [0, 2, 'b c a d'],
  [3, 0, 'd a b c'],
  [1, 1, 'a b c d'],
])('moves the entry at %i to %i', (de, para, esperado) =>
  expect(titulos(mover(menus('a b c d'), de, para))).toBe(esperado),
);

// Only width and height are swapped between the two measurements.
test('a phone held sideways has shortcuts of the same size', () => {
  const window = {scale: 1, fontScale: 1};
  const get = jest.spyOn(Dimensions, 'get').mockReturnValue({...window, width: 412, height: 892});
  const emPe = medirAtalhos();
  get.mockReturnValue({...window, width: 892, height: 412});
  expect(medirAtalhos()).toEqual(emPe);
  get.mockRestore();
});
