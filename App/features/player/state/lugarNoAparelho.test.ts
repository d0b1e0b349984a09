/*
 * Checks whether a class goes on from the server's position or from the one noted on the phone.
 */
import {lugarMaisNovo} from './lugarNoAparelho';

const nota = (dsTempoInicio: string, dsTempoFim: string) => ({
  dsTempoInicio,
  dsTempoFim,
  cdTipoAula: 'CONCEITUAL',
});

// In the "went back" row the server still has the 00:50:00 where the viewing began, so the earlier
// 00:05:00 wins.
test.each([
  ['nothing was noted', '00:20:00', null, '00:20:00'],
  ['the university knows of none', undefined, nota('00:00:00', '00:05:00'), '00:05:00'],
  ['the university knows an earlier one', '00:02:00', nota('00:00:00', '00:05:00'), '00:05:00'],
  ['the student went back', '00:50:00', nota('00:50:00', '00:05:00'), '00:05:00'],
  ['the student got further elsewhere', '00:40:00', nota('00:00:00', '00:05:00'), '00:40:00'],
])('the place where a class goes on when %s', (_, noServidor, anotado, esperado) => {
  expect(lugarMaisNovo(noServidor, anotado)).toBe(esperado);
});
