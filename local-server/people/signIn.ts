/*
 * Lists people whose sign-in or account status is special, such as a forced password change, a
 * teacher's profile or a contact refused by the CRM. The helper fills in what they have in common,
 * and each entry supplies the account with the one state or profile that matters.
 */
import type {Conta, Pessoa} from '../pessoa.ts';

/**
 * Leaving cursos out of the parameter's type makes the Marketing course the same for everybody
 * here. The helper takes no exemplo, so entries that need it spread the result and add it.
 */
const person = (tipo: string, nome: string, cpf: string, conta: Omit<Conta, 'cursos'>): Pessoa => ({
  tipo,
  nome,
  cpf,
  senha: 'norvel123',
  nascimento: '1994-09-05',
  email: `${nome.split(' ')[0].toLowerCase()}@drovenalia.example`,
  contas: [{cursos: [{cdCurso: 'EGRAD_MKT', nmCurso: 'Marketing'}], ...conta}],
});

export default [
  {
    ...person('Senha a trocar no próximo acesso', 'ISABELA FREITAS NUNES', '76842684650', {
      cdUsuario: '623456-6',
      perfil: 'aluno',
      dados: {trocarSenha: true},
    }),
    exemplo: true,
  },
  person('Professor, sem acesso ao aplicativo', 'JOÃO BATISTA SIQUEIRA', '56321223360', {
    cdUsuario: '633456-0',
    perfil: 'professor',
  }),
  person('Contato recusado pelo CRM', 'KARINA MENDES PORTO', '07924402691', {
    cdUsuario: '643456-3',
    perfil: 'aluno',
    dados: {contatoCrm: {accountId: '001643456NVL', error: 'CONTATO_DUPLICADO'}},
  }),
  person('Colaborador', 'LEANDRO SOARES MACEDO', '85995289047', {
    cdUsuario: '653456-7',
    perfil: 'aluno',
    dados: {tipoAluno: 'colaborador'},
  }),
  person('Fora do programa de indicação', 'MÔNICA TAVARES LEAL', '78666617667', {
    cdUsuario: '663456-1',
    perfil: 'aluno',
    dados: {tipoAluno: 'blacklist'},
  }),
  {
    ...person('Financeiro na instituição irmã', 'NATÁLIA BORGES AMARAL', '03137215994', {
      cdUsuario: '673456-4',
      perfil: 'aluno',
      dados: {renegociacaoKestraboni: 'NEW', servicosDaConta: {CARTAO_RECORRENTE: true}},
    }),
    exemplo: true,
  },
] satisfies Pessoa[];
