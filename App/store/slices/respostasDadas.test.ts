/*
 * Follows one accepted answer through its life: merged into a list that lacks it, dropped once a
 * list contains it, and forgotten on demand. The steps share the module's single `respostasDadas`,
 * so their order matters.
 */
import {respostasDadas} from './respostasDadas';

const questao = (idQuestao: number) => ({idQuestao, ordem: idQuestao, tipo: 'O' as const});
const vazias = [questao(1), questao(2)];
const resposta = {idQuestao: 1, idAlternativa: 12, resposta: null, anexo: null};

test('an accepted answer stands by its question until the list knows it', () => {
  respostasDadas.contar({idQuestionario: 5, ...resposta});
  // The merged answer is without `idQuestionario`, which `contar` strips.
  const respondidas = [{...questao(1), resposta}, questao(2)];
  expect(respostasDadas.sobre(vazias)).toEqual(respondidas);
  // The questions of another questionnaire tell nothing about it.
  expect(respostasDadas.sobre([questao(3)])).toEqual([questao(3)]);
  expect(respostasDadas.sobre(vazias)).toEqual(respondidas);

  // The alternative is now the text '12' instead of the number 12 and must still count as the same
  // answer.
  const lidas = [{...questao(1), resposta: {idQuestao: 1, idAlternativa: '12'}}, questao(2)];
  expect(respostasDadas.sobre(lidas)).toBe(lidas);
  // The list above has confirmed the answer, so even a list without it now comes back as the very
  // same array.
  expect(respostasDadas.sobre(vazias)).toBe(vazias);

  respostasDadas.contar({idQuestionario: 5, ...resposta});
  // The key is text, although the question's id is a number.
  respostasDadas.esquecer('1');
  expect(respostasDadas.sobre(vazias)).toBe(vazias);
});
