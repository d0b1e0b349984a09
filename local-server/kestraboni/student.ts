import {answer, type Answers} from '../call.ts';
import {state} from '../state.ts';

/** How the sister institution renegotiates this account's charges: "NEW" on its own platform. */
export const renegociacaoKestraboni = state<string>('renegociacaoKestraboni', () => 'OLD');

export default {
  'POST /area-segura/security/check': ({world, body}) => {
    const {username, birthDay} = body<{username: string; birthDay: string}>();
    const aluno = world.alunoByLogin(username);
    const nascimento = aluno?.pessoa.nascimento.split('-').reverse().join('/');
    if (!aluno || nascimento !== birthDay) return answer(401, {message: 'Dados não conferem'});
    const {token} = world.tokens.create('kestraboni', aluno.pessoa.cpf, {
      specializations: [`ESP_${aluno.conta.curso.cdCurso}`],
    });
    return {token};
  },
  'GET /financeiro/api/rest/billing/method/renegotiation/{aluno}/{curso}': ({world, headers, params}) => {
    const owner = world.tokens.ownerOf(headers.authorization?.replace('Bearer ', '') ?? '', 'kestraboni');
    const aluno = world.aluno(params.aluno);
    if (!aluno || owner !== aluno.pessoa.cpf) return answer(401, {message: 'Token inválido'});
    const {cdCurso} = aluno.conta.curso;
    if (headers['lormi-espe'] !== `ESP_${cdCurso}` || params.curso !== `LY_${cdCurso}`)
      return answer(404, {});
    return {type: world.of(renegociacaoKestraboni, aluno)};
  },
} satisfies Answers;
