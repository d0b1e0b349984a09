/*
 * Checks the state that the grid gives to each question, read from the accessibility labels of its
 * buttons.
 */
import {render, screen} from '@testing-library/react-native';

import {AppProviders} from '@/AppProviders';
import {VestibularProgressoComponent} from './VestibularProgressoComponent';

const questoes = [{idQuestao: 11}, {idQuestao: 12}, {idQuestao: 13}];
/**
 * Question 11 is the current one in each case, so only 12 and 13 can show the difference.
 */
const respostas = {12: 'A', 13: 'B'};

// In the last case 12 has a stored answer but must read as unanswered, because a given check
// replaces `respostas` entirely.
test.each([
  ['by the stored answers', {respostas}, ['questão atual', 'respondida', 'respondida']],
  ['without any', {}, ['questão atual', 'não respondida', 'não respondida']],
  [
    'by the given check alone',
    {respostas, verificarQuestaoRespondida: ({idQuestao}: {idQuestao: number}) => idQuestao === 13},
    ['questão atual', 'não respondida', 'respondida'],
  ],
])('the grid tells which questions are answered %s', async (_, props, situacoes) => {
  await render(
    <VestibularProgressoComponent
      questoes={questoes}
      indexQuestaoAtual={0}
      onItemPress={() => undefined}
      {...props}
    />,
    {wrapper: AppProviders},
  );
  const nomes = screen.getAllByRole('button').map(({props: {accessibilityLabel}}) => accessibilityLabel);
  expect(nomes).toEqual(situacoes.map((situacao, posicao) => `Questão ${posicao + 1}, ${situacao}`));
});
