/*
 * Checks the search for the next open question with four questions, whose ids count from 1 and
 * their positions from 0.
 */
import {proximaQuestaoSemResposta} from './proximaQuestaoSemResposta';

const questoes = [1, 2, 3, 4].map(idQuestao => ({idQuestao}));

test.each<[situacao: string, gravadas: number[], atual: number, proxima: number]>([
  ['the one after the first answer', [], 0, 1],
  ['over those with an answer', [2, 3], 0, 3],
  ['after the last one the lowest that is open', [1], 3, 1],
  ['from an answered one to the next open one', [1, 2], 0, 2],
  ['none when only the current one is open', [1, 3, 4], 1, -1],
  ['none when all have an answer', [1, 2, 3, 4], 2, -1],
])('%s', (_, gravadas, atual, proxima) => {
  // The 7 is arbitrary: what counts is that an id is present, not which alternative was chosen.
  const respostas = Object.fromEntries(gravadas.map(idQuestao => [idQuestao, 7]));
  expect(proximaQuestaoSemResposta(questoes, respostas, atual)).toBe(proxima);
});
