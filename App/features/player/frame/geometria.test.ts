/*
 * Checks the geometry of the video against hand-calculated places, first for the expanded video
 * while it is dragged down, then for the mini-player. The functions are pure, so three fixed
 * screens are enough and nothing has to be rendered.
 */
import {aoAlcance, lugarExpandido, lugarMinimizado, medidasDoPlayer} from './geometria';

/**
 * The video fills the width: 400 * 9 / 16 = 225 high. `fim.y` is therefore 800 - 225 - 30 = 545.
 */
const celular = medidasDoPlayer({width: 400, height: 800}, false);
const tablet = medidasDoPlayer({width: 800, height: 1280}, true);
/**
 * Here the height limits the video: 800 * 0.6 = 480 high and about 853 wide, which leaves a
 * `folga` of about 213 on each side.
 */
const deitado = medidasDoPlayer({width: 1280, height: 800}, true);

// At 150 of 300 points half the way is done: x is 85 / 2, y is 545 / 2 and the scale lies midway
// between 1 and 0.5. Distances outside 0 to 300 are clamped.
test.each([
  ['not drawn', celular, 0, {x: 0, y: 0, escala: 1}],
  ['drawn upwards', celular, -50, {x: 0, y: 0, escala: 1}],
  ['half way', celular, 150, {x: 42.5, y: 272.5, escala: 0.75}],
  ['at the end', celular, 300, {x: 85, y: 545, escala: 0.5}],
  ['beyond it', celular, 500, {x: 85, y: 545, escala: 0.5}],
  ['at the end on a tablet', tablet, 300, {x: 200, y: 860, escala: 0.5}],
])('the expanded video %s', (_, medidas, distancia, lugar) => {
  expect(lugarExpandido(medidas, distancia)).toEqual(lugar);
});

// Finger and video move at different rates. On the phone the right edge is reached at 400 / 3.7,
// about 108 points of the finger, where the video is drawn at 100.
test.each([
  ['at the left edge', celular, {x: -900, y: 0}, {x: -400 / 3.7, y: 0, escala: 0.65}],
  ['at the right edge', celular, {x: 900, y: 0}, {x: 100, y: 0, escala: 0.65}],
  ['at the right edge of a tablet', tablet, {x: 800, y: 0}, {x: 200, y: 0, escala: 0.5}],
  ['at the lower edge of a tablet', tablet, {x: 0, y: 2000}, {x: 0, y: 1280 - 0.85 * 496 - 80, escala: 0.5}],
])('the mini-player %s', (_, medidas, ponto, lugar) => {
  const desenhado = lugarMinimizado(medidas, ponto);
  expect(desenhado.x).toBeCloseTo(lugar.x);
  expect(desenhado.y).toBeCloseTo(lugar.y);
  expect(desenhado.escala).toBe(lugar.escala);
  // The next drag starts at the edge, not at the point beyond it that the finger had reached.
  expect(lugarMinimizado(medidas, aoAlcance(medidas, ponto))).toEqual(desenhado);
});

test('held sideways, the video leaves room beneath it and still reaches both edges as the mini-player', () => {
  expect(deitado.altura).toBeCloseTo(480);
  // Scaling happens around the centre, so the right edge lies at `folga` + x + half the full width
  // + half the scaled width.
  const {x, escala} = lugarMinimizado(deitado, {x: 2000, y: 0});
  expect(deitado.folga + x + (deitado.largura * (1 + escala)) / 2).toBeCloseTo(1280);
});

// Both widths need the limit in `primeiroLugar`. At 320 the finger's x is about 60.5 instead of
// 85, drawn at 56, and 264 + 56 is exactly 320.
test.each([320, 412])('on a phone %d wide the mini-player first stands wholly on the screen', width => {
  const medidas = medidasDoPlayer({width, height: 800}, false);
  const {x, escala} = lugarMinimizado(medidas, medidas.primeiroLugar);
  // The small allowance is for floating-point rounding, since the edge is met exactly.
  expect((width * (1 + escala)) / 2 + x).toBeLessThanOrEqual(width + 0.001);
});
