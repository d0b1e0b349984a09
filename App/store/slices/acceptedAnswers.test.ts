/*
 * Follows one accepted answer through lists that lack it, lists that contain it, and an explicit
 * forget. `toBe` checks that an unaffected list comes back as the same array.
 */
import {acceptedAnswers} from './acceptedAnswers';

const questao = (idQuestao: number) => ({idQuestao, ordem: idQuestao, tipo: 'O' as const});
const vazias = [questao(1), questao(2)];
const resposta = {idQuestao: 1, idAlternativa: 12, resposta: null, anexo: null};

test('an accepted answer stands by its question until the list knows it', () => {
  acceptedAnswers.tell({idQuestionario: 5, ...resposta});
  const respondidas = [{...questao(1), resposta}, questao(2)];
  expect(acceptedAnswers.over(vazias)).toEqual(respondidas);
  // The questions of another questionnaire must not clear it.
  expect(acceptedAnswers.over([questao(3)])).toEqual([questao(3)]);
  expect(acceptedAnswers.over(vazias)).toEqual(respondidas);

  // The id is the text '12' here and the number 12 in the accepted answer, yet they count as
  // equal.
  const lidas = [{...questao(1), resposta: {idQuestao: 1, idAlternativa: '12'}}, questao(2)];
  expect(acceptedAnswers.over(lidas)).toBe(lidas);
  // Having seen the stored answer once, even the older list is left alone.
  expect(acceptedAnswers.over(vazias)).toBe(vazias);

  acceptedAnswers.tell({idQuestionario: 5, ...resposta});
  acceptedAnswers.forget('1');
  expect(acceptedAnswers.over(vazias)).toBe(vazias);
});
