import type {UserDetail} from '../../../App/core/session/types.ts';
import type {Answers, Call} from '../../call.ts';
import {state, sharedState} from '../../state.ts';

/**
 * The student's type. Students of the types "colaborador" and "blacklist" can't take part in the referral programme.
 */
export const tipoAluno = state<string>('tipoAluno', () => 'aluno');
/** Switches for the app's functions. A switch that isn't listed here is missing in the answer as well. */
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
  // This switch is off, because the server speaks only HTTP. If the switch is on, the app first requests class videos
  // by HTTPS, fails, and then tries HTTP.
  USAR_HTTPS_AULA_CONCEITUAL_ANDROID: false,
}));
/** Switches of `servicos` that have another value for this account. */
export const servicosDaConta = state<Record<string, boolean>>('servicosDaConta', () => ({}));

/**
 * The switches for the account that has sent the request. Switches that are set for this student replace the common
 * ones. The app can also ask with an account of its own, which only has the common ones.
 */
function servicosDe({world, owner, shared}: Call): Record<string, boolean> {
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
  getDadosLoginUsuario: ({world, params}) => {
    const aluno = world.alunoByLogin(params.login);
    if (!aluno) return [];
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
  getControleServicoByName: call => ({entity: servicosDe(call)[call.params.nmServico] ?? false}),
} satisfies Answers<'MainApi'>;
