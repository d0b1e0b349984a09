/*
 * Turns logins and refresh tokens into token pairs, and answers requests for permissions and
 * parameters. Both token routes first resolve an owner, then give it to `pairFor`; without an
 * owner they answer 401. Passwords and parameters are shared, while permissions and the
 * `trocarSenha` flag are kept per student.
 */
import type {Permissoes} from '../../../App/core/auth/permissoes';
import {answer, open, type Answers, type Handler} from '../../call.ts';
import {settings} from '../../settings.ts';
import {sharedState, state} from '../../state.ts';
import type {TokenPair} from '../../tokens.ts';
import type {World} from '../../world.ts';

export const permissoesComuns = {
  MENU_LATERAL_ALUNO_FINANCEIRO_GERAL: true,
  MENU_LATERAL_ALUNO_SERVICOS_PAINEL_FINANCEIRO: true,
  MENU_LATERAL_ALUNO_SERVICOS_CARTEIRINHA_ONLINE: true,
  MENU_LATERAL_ALUNO_MEU_CURSO_BOLETIM: true,
  MENU_LATERAL_ALUNO_MEU_CURSO_HISTORICO: true,
  MENU_LATERAL_ALUNO_MEU_CURSO_MATRIZ_CURRICULAR: true,
  MENU_LATERAL_ALUNO_MEU_CURSO_FREQUENCIA_NAS_AULAS_AVA: true,
  MENU_LATERAL_ALUNO_ARQUIVOS_GERAIS: true,
  MENU_LATERAL_ALUNO_ATENDIMENTO_ELETRONICO: true,
  MENU_LATERAL_ALUNO_BIBLIOTECAS: true,
  MENU_LATERAL_ALUNO_BIBLIOTECA_DIGITAL_DROVENALIA: true,
  MENU_LATERAL_ALUNO_BIBLIOTECAS_MINHA_BIBLIOTECA: true,
  ATUALIZAR_SENHA_NORVEL: true,
  PIX_ACESSAR_BOTAO_PIX: true,
  COMPONENTE_ANTECIPACAO_PAGAMENTOS: true,
} satisfies Permissoes;

/** By CPF, because all accounts of a person share one password. */
export const senhas = sharedState<Record<string, string>>('senhas', ({pessoas}) =>
  Object.fromEntries(pessoas.map(({cpf, senha}) => [cpf, senha])),
);
export const trocarSenha = state<boolean>('trocarSenha', () => false);
/**
 * The spread gives each student an object of their own, so changing one student's permissions
 * leaves `permissoesComuns` and other students alone.
 */
export const permissoes = state<Permissoes>('permissoes', () => ({...permissoesComuns}));
export const parametros = sharedState<Record<string, string>>('parametros', () => ({
  PARAM_CD_CURSO_CARREVO: 'EGRAD_ADM;EGRAD_CCONT',
  PARAM_CD_URL_VIDEO_CARREVO: 'https://www.youtube.com/watch?v=carreiras01',
}));

const {usernameCaptacao, passwordCaptacao} = settings;

/** The app has an account of its own, for requests without a student. */
export function ownerOfLogin(world: World, username: string, password: string): string | undefined {
  // Here the owner is the user name itself. For a student it is `cdUsuario`, whatever login was
  // typed.
  if (username === usernameCaptacao && password === passwordCaptacao) return username;
  const aluno = world.alunoByLogin(username);
  // An unknown login and a wrong password both end in `undefined`, so the caller gets the same 401
  // for either.
  return aluno && world.shared(senhas)[aluno.pessoa.cpf] === password ? aluno.conta.cdUsuario : undefined;
}

function pairFor(world: World, owner: string): TokenPair {
  const aluno = world.aluno(owner);
  // `trs` is present only while `trocarSenha` is true. An owner that is no student, such as the
  // app's own account, gets an empty `dat`.
  return world.tokens.create('main', owner, {dat: aluno && world.of(trocarSenha, aluno) ? {trs: true} : {}});
}

/** Several back ends offer it, but the new tokens are always those of the main one. */
export const renewToken: Handler = open(({world, body}) => {
  // The request body is the bare refresh token as a string, not an object with a field.
  const owner = world.tokens.takeRefresh(body<string>());
  return owner ? pairFor(world, owner) : answer(401, {errorCode: 'REFRESH_TOKEN_INVALID'});
});

export default {
  'POST /auth-api-controller/auth/token/create': open(({world, body}) => {
    const {username, password} = body<{username: string; password: string}>();
    const owner = ownerOfLogin(world, username, password);
    return owner ? pairFor(world, owner) : answer(401, {errorCode: 'USER_OR_PASSWORD_NOT_FOUND'});
  }),
  'POST /auth-api-controller/auth/token/renew': renewToken,
  'GET /auth-api-controller/api/parametro/autorizacao': ({shared}) => shared(parametros),
  'GET /auth-api-controller/api/permissao/autorizacao': ({of}) => of(permissoes),
} satisfies Answers<'MainApi'>;
