/*
 * Writes an exam as a string of answered and unanswered questions, and checks which one opens
 * first and which one comes after an answer.
 */
import {primeiraQuestao, proximaQuestao} from './proximaQuestao';

/** "x" is an answered question, "-" an unanswered one. */
const prova = (respostas: string) =>
  [...respostas].map((resposta, posicao) => ({posicao, flRespondido: resposta === 'x'}));

// In "--xxx" nothing after position 2 is open, so the search goes backwards and finds 1, not 0.
test.each([
  ['the one that follows', '--x--', 2, 3],
  ['past answered ones', '--xx-', 2, 4],
  ['the nearest before, when all that follow are answered', '--xxx', 2, 1],
  ['the only one before', '-xxxx', 3, 0],
  ['after the last position the first from the start', 'x-x-x', 4, 1],
  ['none is left', 'xxxxx', 2, undefined],
  ['none is left after the last position', 'xxxxx', 4, undefined],
  ['a single question', 'x', 0, undefined],
])('after an answer: %s', (_, respostas, posicao, esperada) =>
  expect(proximaQuestao(prova(respostas), posicao)?.posicao).toBe(esperada),
);

// With every question answered, the first one opens.
test.each([
  ['xx-x-', 2],
  ['xxx', 0],
  ['', undefined],
])('an attempt with "%s" opens at %p', (respostas, esperada) =>
  expect(primeiraQuestao(prova(respostas))?.posicao).toBe(esperada),
);
