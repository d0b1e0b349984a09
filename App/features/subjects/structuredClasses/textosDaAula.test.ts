/*
 * Checks both texts of a class, including the fallbacks: no ordem gives #1, a missing or unlisted
 * tipoAula gives both kinds, and a missing cargaHoraria gives --.
 */
import {textosDaAula} from './textosDaAula';

test.each([
  [
    {ordem: 4, conteudo: 'Pessoas', tipoAula: 1, cargaHoraria: 4},
    '#4 Pessoas',
    'Teórico • carga horária 4h/a',
  ],
  [
    {conteudo: 'Júri simulado', tipoAula: 2, cargaHoraria: 2},
    '#1 Júri simulado',
    'Prático • carga horária 2h/a',
  ],
  [{ordem: 2, tipoAula: 7}, '#2 ', 'Teórico/Prático • carga horária --h/a'],
  [{ordem: 2, cargaHoraria: 1}, '#2 ', 'Teórico/Prático • carga horária 1h/a'],
])('%o', (aula, titulo, detalhe) => {
  expect(textosDaAula(aula)).toEqual({titulo, detalhe});
});
