/*
 * Shows the answer key of an exam attempt. The form field `encoding` holds user, attempt and token
 * in Base64, and the attempt is searched among those of that user once the token is accepted.
 */
import type {Answers} from '../call.ts';
import {tentativas} from '../main/exams/attempts.ts';
import {provaDe} from '../main/exams/examPapers.ts';
import {html} from '../page.ts';

export default {
  'POST /bancoDeQuestoes/webservice/impressao/avaliacao-digital-copia.php': ({world, form}) => {
    const encoding = Buffer.from(form().encoding?.value ?? '', 'base64').toString();
    // The decoded text looks like "123|45|abc": user 123, attempt 45, token abc.
    const [cdUsuario, id, token] = encoding.split('|');
    const aluno = world.aluno(cdUsuario);
    // The token must have been issued for "main" and belong to the very user named beside it.
    if (!aluno || world.tokens.ownerOf(token, 'main') !== cdUsuario) return html(401, 'Sessão expirada');
    const tentativa = world
      .of(tentativas, aluno)
      .find(({idQuestionarioAluno}) => idQuestionarioAluno === Number(id));
    if (!tentativa) return html(404, 'Avaliação não encontrada');
    const {nmDisciplina, questoes} = provaDe(tentativa.idQuestionario);
    return html(
      200,
      `Gabarito ${id}`,
      nmDisciplina,
      ...questoes.map((_, posicao) => `Questão ${posicao + 1}: alternativa A`),
    );
  },
} satisfies Answers;
