/*
 * Signs a student in at the sister institution and tells the app which financial system to use.
 * The token lists one `ESP_` entry for each course of the account, and the later request must send
 * the entry of its own course in the `lormi-espe` header.
 */
import {answer, open, type Answers} from '../call.ts';
import {state} from '../state.ts';

/** "NEW" if the sister institution manages the student's charges, "OLD" if the university does. */
export const renegociacaoKestraboni = state<string>('renegociacaoKestraboni', () => 'OLD');

export default {
  'POST /area-segura/security/check': open(({world, body}) => {
    const {username, birthDay} = body<{username: string; birthDay: string}>();
    const aluno = world.alunoByLogin(username);
    // Turns a stored date such as "1998-03-07" into "07/03/1998", the form in which the app sends
    // it. An unknown login and a wrong birthday get the same 401.
    const nascimento = aluno?.pessoa.nascimento.split('-').reverse().join('/');
    if (!aluno || nascimento !== birthDay) return answer(401, {message: 'Dados não conferem'});
    const specializations = aluno.conta.cursos.map(({cdCurso}) => `ESP_${cdCurso}`);
    return {token: world.tokens.create('kestraboni', aluno.pessoa.cpf, {specializations}).token};
  }),
  getTipoFinanceiroUsar: ({of, aluno, headers, params}) => {
    const conta = aluno.pessoa.contas.find(({cdUsuario}) => cdUsuario === params.cdUsuario);
    if (!conta) return answer(401, {message: 'Token inválido'});
    // The course arrives with a prefix: "LY_123" becomes "123", which must be one of the account's
    // courses and match the header "ESP_123".
    const cdCurso = params.curso.replace('LY_', '');
    const flCursa = conta.cursos.some(curso => curso.cdCurso === cdCurso);
    if (!flCursa || headers['lormi-espe'] !== `ESP_${cdCurso}`) return answer(404, {});
    return {type: of(renegociacaoKestraboni, params.cdUsuario)};
  },
} satisfies Answers<'KestraboniFinanceiroApi'>;
