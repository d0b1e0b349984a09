/*
 * Checks the distance in metres, rounded to three decimals, with points written under long names,
 * short names and as a pair. The cases also fix that an empty text counts as 0 while null yields
 * NaN.
 */
import {distanciaEmMetros, type Ponto} from './distanciaEmMetros';

const aqui = {latitude: -23, longitude: -51};

test.each<[string, Ponto, Ponto, number]>([
  ['a thousandth of a degree to the north', {latitude: 0, longitude: 0}, {lat: 0.001, lng: 0}, 111.319],
  ['the same to the west, away from the equator', aqui, {latitude: '-23', lon: '-51.001'}, 102.47],
  ['a point and itself, written as a pair', aqui, [-51, -23], 0],
  ['empty texts, which count as 0', {latitude: '', longitude: ''}, [0, 0], 0],
  ['a point without coordinates', aqui, {latitude: null}, NaN],
])('distance of %s', (_, de, ate, metros) =>
  expect(Number(distanciaEmMetros(de, ate).toFixed(3))).toBe(metros),
);
