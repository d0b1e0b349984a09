/*
 * Answers account requests of the `ava` back end, using the same passwords and token renewal as
 * `main`.
 */
import type {Answers} from '../call.ts';
import {renewToken, senhas, trocarSenha} from '../main/account/session.ts';
import {state} from '../state.ts';

export const aceiteContrato = state('aceiteContrato', ({world, curso}) => ({
  ID_CONTRATO: world.nextId(),
  ANO: new Date(world.now()).getFullYear(),
  PERIODO: 1,
  CURSO: curso?.cdCurso,
  aceito: false,
}));

export default {
  'POST /auth-api-controller/auth/token/renew': renewToken,
  postAlterarSenhaFlag: ({world, aluno: {pessoa}, shared, body}) => {
    const {senhaAtual, senhaNova} = body<{senhaAtual: string; senhaNova: string}>();
    const atuais = shared(senhas);
    // A wrong current password is reported as a result, not as an error status, and changes
    // nothing.
    if (atuais[pessoa.cpf] !== senhaAtual) return ['SENHA_ATUAL_INVALIDA'];
    atuais[pessoa.cpf] = senhaNova;
    // The password belongs to the CPF, so the flag is cleared for each account of the person, not
    // just the one asking.
    for (const conta of pessoa.contas) world.set(trocarSenha, {pessoa, conta, world}, false);
    return ['SENHA_ALTERADA'];
  },
  getTipoAluno: () => 'EAD',
  getContrato: ({of}) => of(aceiteContrato),
  postContrato: ({of, body}) => {
    const {aceito} = body<{aceito: string}>();
    of(aceiteContrato).aceito = aceito === 'S';
  },
} satisfies Answers<'AvaApi'>;
