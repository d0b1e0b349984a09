/*
 * Tells the app who the student is, which accounts a login leads to and which features are
 * switched on. Switches come from two states: one shared by all accounts and one with the
 * exceptions of a single account. Both switch requests go through `servicosDe`, so the list and
 * the single lookup agree.
 */
import type {UserDetail} from '../../../App/core/session/types.ts';
import type {Answers, Call} from '../../call.ts';
import {state, sharedState} from '../../state.ts';

/** Students of the types "colaborador" and "blacklist" don't see the referral programme's banner. */
export const tipoAluno = state<string>('tipoAluno', () => 'aluno');
export const servicos = sharedState<Record<string, boolean>>('servicos', () => ({
  BANNER: true,
  PALVINCO: true,
  PALVINCO_NOVO: true,
  EXIBIR_CONHECA_EAD: true,
  ESPACO_CALOURO_APP: true,
  LAB_VIRTUAL: true,
  OFFICE_365_APP: true,
  EXIBIR_EMPREGABILIDADE: true,
  EXIBIR_PSICOMETRICO: true,
  AGENDAMENTO_AVALIACAO_DIGITAL: true,
  EXIBIR_CPA: true,
  EXIBIR_CPA_DISCIPLINA: true,
  EXIBIR_CONTEUDO_PREPARESE: true,
  CAPTACAO_INSCRICAO_WEB: false,
  LAB_VIRTUAL_SERVICOS_EXTERNOS: true,
  FLAG_NOVA_RENEGOCIACAO: false,
  FINANCEIRO_MODULO_EM_MANUTENCAO: false,
  FINANCEIRO_NUPAY: true,
  PIX_AUTOMATICO: true,
  PGTO_DOIS_CARTOES: true,
  RATE_REVIEW: true,
  // This server speaks only HTTP: with this switch on, each class video would first fail by HTTPS.
  USAR_HTTPS_AULA_CONCEITUAL_ANDROID: false,
}));
/**
 * Only the differences from `servicos` belong here. An empty record leaves the account with the
 * shared switches.
 */
export const servicosDaConta = state<Record<string, boolean>>('servicosDaConta', () => ({}));

/** The app also asks with its own account, which has no switches of its own. */
function servicosDe({world, owner, shared}: Call): Record<string, boolean> {
  // For the app's own account there is no student, and spreading undefined adds nothing. The
  // account's switches come last and win: with `PIX_AUTOMATICO` true in `servicos` and false here,
  // the result is false.
  const aluno = world.aluno(owner);
  return {...shared(servicos), ...(aluno && world.of(servicosDaConta, aluno))};
}

export const unidadeAssociada = {
  cdUnidadeEnsino: 'NVL',
  nmUnidade: 'Campus Central',
  cdUnidadeFisica: 'CENTRAL',
};

export default {
  'GET /controle-acesso-api-controller/api/usuario/info-login': ({aluno: {pessoa, conta}}): UserDetail => ({
    cdUsuario: conta.cdUsuario,
    nmUsuario: pessoa.nome,
    nmPerfil: conta.perfil,
    dsEmail: pessoa.email,
    cpf: pessoa.cpf,
    unidadeAssociada,
    cursoList: conta.cursos,
  }),
  // Lists the accounts to choose from at sign-in. An unknown login gives an empty list, not an
  // error.
  getDadosLoginUsuario: ({world, params}) => {
    const aluno = world.alunoByLogin(params.login);
    if (!aluno) return [];
    // A CPF stands for the person and brings all the accounts. An account code brings only its
    // own, unless the person has `raTrazTodasAsContas`.
    const todas = aluno.pessoa.raTrazTodasAsContas || !world.aluno(params.login);
    return (todas ? aluno.pessoa.contas : [aluno.conta]).map(({cdUsuario, perfil, cursos}) => ({
      cdUsuario,
      modalidade: perfil.toUpperCase(),
      curso: cursos[0]?.nmCurso,
    }));
  },
  getQtdUsuarios: ({aluno}) => ({qtdUsuario: aluno.pessoa.contas.length}),
  getTipoAluno: ({of}) => of(tipoAluno),
  getControleServicoByPlataforma: call =>
    Object.entries(servicosDe(call)).map(([nmServico, flAtiva]) => ({nmServico, flAtiva})),
  // A switch that neither state knows counts as off.
  getControleServicoByName: call => ({entity: servicosDe(call)[call.params.nmServico] ?? false}),
} satisfies Answers<'MainApi'>;
