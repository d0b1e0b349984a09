/*
 * Lets a student answer the questions of a questionnaire, remove an answer with a file, finish and
 * try again. Questions of different questionnaires share one list and are linked by
 * `idQuestionario`. The handlers change the stored objects in place, after their checks have
 * passed.
 */
import type {NovaRespostaQuestao} from '../../../App/api/main/ensino/questionariosTypes.ts';
import {answer, type Answers} from '../../call.ts';
import {exigirAberto, questionarioDe, registroDe} from './questionnaires.ts';
import {questoes} from './questions.ts';

const CAMPOS = ['idQuestionario', 'idQuestao', 'idAlternativa', 'resposta', 'anexo'];

export default {
  responderQuestao: call => {
    const resposta = call.body<NovaRespostaQuestao>();
    // `in` tests for the key, not the value, so `null` is accepted but a field left out is not.
    const faltam = CAMPOS.filter(campo => !(campo in resposta));
    if (faltam.length) return answer(400, {message: `The answer has no ${faltam.join(', ')}`});
    const questionario = questionarioDe(call, resposta.idQuestionario);
    // The result is not used, so `exigirAberto` can stop the request only by throwing, and it must
    // run before the answer is written.
    exigirAberto(questionario, call);
    const questao = call.of(questoes).find(({idQuestao}) => idQuestao === resposta.idQuestao);
    if (!questao || questao.anulada) return answer(409, {message: 'This question takes no answers'});
    const {idQuestao, idAlternativa, resposta: texto, anexo} = resposta;
    questao.resposta = {idQuestao, idAlternativa, resposta: texto, anexo, arquivoRetorno: null};
    questionario.status = 'INCOMPLETO';
    return {idQuestao};
  },
  deletarRespostaQuestaoAnexo: call => {
    // `idResposta` is compared with the question's id, as an answer has no id of its own.
    const questao = call.of(questoes).find(({idQuestao}) => String(idQuestao) === call.params.idResposta);
    if (!questao?.resposta?.anexo) return answer(404, {message: 'This question has no file'});
    exigirAberto(questionarioDe(call, questao.idQuestionario), call);
    // Removes the whole answer, with its text and chosen alternative, not just the file.
    questao.resposta = null;
    return undefined;
  },

  finalizarQuestionario: call => {
    const questionario = questionarioDe(call, call.params.idQuestionario);
    exigirAberto(questionario, call);
    // The protocol is text: an id of 57 gives '202657'.
    Object.assign(questionario, {
      finalizado: true,
      status: 'FINALIZADO',
      dataFinalizado: call.world.now(),
      questionarioFinalizado: {protocolo: `2026${call.world.nextId()}`, automatico: false},
    });
    return registroDe(questionario, call);
  },
  getQtdNovaTentativa: call => questionarioDe(call, call.params.idQuestionario).novasTentativas,
  postNovaTentativa: call => {
    const questionario = questionarioDe(call, call.params.idQuestionario);
    const {finalizado, isMultiTentativas, qtdMultiTentativas, novasTentativas} = questionario;
    // A limit of 0 or none means unlimited attempts. With a limit of 2, the third new attempt is
    // refused.
    if (!finalizado || !isMultiTentativas || (qtdMultiTentativas && novasTentativas >= qtdMultiTentativas))
      return answer(409, {message: 'No further attempt'});
    Object.assign(questionario, {
      finalizado: false,
      status: 'PENDENTE',
      dataFinalizado: null,
      questionarioFinalizado: null,
      notaAluno: null,
      liberaNota: false,
      novasTentativas: novasTentativas + 1,
    });
    // The list also holds questions of other questionnaires, whose answers must stay.
    for (const questao of call.of(questoes)) {
      if (questao.idQuestionario === questionario.idQuestionario) questao.resposta = null;
    }
    // `novasTentativas` is still the count before the increment, and the first attempt is not in
    // it. The first retry thus goes from 0 to 1 and is attempt 2.
    return {tentativa: novasTentativas + 2};
  },
} satisfies Answers<'MainApi'>;
