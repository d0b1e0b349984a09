/*
 * Checks the finished modules: how many tiles each has, which of them carry the highlight colour,
 * and that no video is linked twice.
 */
import {conteudosVyra} from './conteudosVyra';

const conteudoDe = (modulo: number) => conteudosVyra[`template-vyra-projeto-de-vida-${modulo}`]!();

// The counts include the two shared closing sections: module 51 has 12 sections of its own, hence
// 14 tiles.
test.each([
  [51, 14, ['2. Projeto de Vida - Atividade Avaliativa', '12. Avaliação']],
  [52, 10, ['2º Mercado de trabalho - Atividade Avaliativa', '8. Avaliação']],
  [53, 10, ['2. Relações humanas no trabalho - Atividade Avaliativa']],
  [
    54,
    12,
    [
      '2º Conquistando oportunidades e o processo de recrutamento e seleção - Atividade Avaliativa',
      '10. Avaliação',
    ],
  ],
])('module %i has %i tiles, of which stand out: %j', (modulo, quantidade, destacadas) => {
  const {titulos} = conteudoDe(modulo);
  expect(titulos).toHaveLength(quantidade);
  const rosas = titulos.filter(({cdBackgroundColor}) => cdBackgroundColor === '#ff7889');
  expect(rosas.map(({nmItem}) => nmItem)).toEqual(destacadas);
});

test('each lesson has a video of its own', () => {
  // A link can sit on a section or on a block inside it, so both levels go into one list.
  const blocos = [51, 52, 53, 54].flatMap(modulo =>
    conteudoDe(modulo).data.flatMap(secao => [secao, ...(secao.data ?? [])]),
  );
  const videos = blocos.flatMap(({cdLink}) => cdLink ?? []);
  // A repeated link would shrink the set but not the array, so both have to give the same number.
  expect(new Set(videos).size).toBe(47);
  expect(videos).toHaveLength(47);
});
