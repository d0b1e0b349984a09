/*
 * Lists made-up students of on-campus, hybrid, technical, vocational, medical, master's and
 * doctoral courses who can sign in to the local server. Each entry joins a person's sign-in data
 * to one account, whose perfil and cursos tell what kind of student it is. What an entry puts in
 * dados takes the place of the usual student's data under the same state name, so an entry without
 * dados keeps the usual data throughout. The satisfies clause at the end checks the shape of the
 * entries at compile time but not the state names, because dados accepts any string as a key.
 */
import {permissoesComuns} from '../main/account/session.ts';
import {disciplina, disciplinas} from '../main/subjects/subjects.ts';
import type {Aluno, Pessoa} from '../pessoa.ts';

/**
 * A new entry needs a cpf that nobody else has, since the check in loadPeople.ts refuses a
 * repeated one, as it does an unknown state name in dados. An empty list is a value of its own:
 * the master's student sets seven states to [] and so has none of those records, while leaving
 * them out would bring back the usual ones. With cursos empty, as in the last entry, the optional
 * curso of Aluno has nothing to hold.
 */
export default [
  {
    tipo: 'Presencial',
    exemplo: true,
    nome: 'RAFAEL NOGUEIRA PACHECO',
    cpf: '52601815906',
    senha: 'norvel123',
    nascimento: '2003-08-22',
    email: 'rafael.pacheco@aluno.drovenalia.example',
    contas: [
      {
        cdUsuario: '223456-1',
        perfil: 'aluno - presencial',
        cursos: [{cdCurso: 'DIR', nmCurso: 'Direito'}],
        dados: {
          permissoes: {
            ...permissoesComuns,
            MENU_LATERAL_GUIA_ACADEMICO_PRESENCIAL: true,
            EXIBIR_PRESENCA: true,
          },
          // This is a function because the subjects are made for the student who gets them. The
          // result replaces the usual list, so disciplinas.make(aluno) is spread in after the
          // extra subject; without it the account would have DCIV1_51_2026 alone.
          disciplinas: (aluno: Aluno) => [
            disciplina(aluno, 'DCIV1_51_2026', 'DIREITO CIVIL I', {
              idDisciplinaTemplate: {dsCaminhoTemplate: 'template-presencial-1'},
            }),
            ...disciplinas.make(aluno),
          ],
        },
      },
    ],
  },
  {
    tipo: 'Híbrido, com foto',
    exemplo: true,
    nome: 'JULIANA TEIXEIRA BRANDÃO',
    cpf: '08301661305',
    senha: 'norvel123',
    nascimento: '2001-03-09',
    email: 'juliana.brandao@aluno.drovenalia.example',
    contas: [
      {
        cdUsuario: '233456-4',
        perfil: 'aluno - hibrido',
        cursos: [{cdCurso: 'HGRAD_ENF', nmCurso: 'Enfermagem'}],
        dados: {foto: 1},
      },
    ],
  },
  {
    tipo: 'Curso técnico',
    nome: 'WESLEY DOS SANTOS MOURA',
    cpf: '18609139034',
    senha: 'norvel123',
    nascimento: '2005-11-30',
    email: 'wesley.moura@aluno.drovenalia.example',
    contas: [
      {
        cdUsuario: '243456-8',
        perfil: 'aluno - curso tec',
        cursos: [{cdCurso: 'TEC_ADM', nmCurso: 'Técnico em Administração'}],
      },
    ],
  },
  {
    tipo: 'Curso profissionalizante',
    nome: 'DÉBORA CASTILHO ARRUDA',
    cpf: '62170830197',
    senha: 'norvel123',
    nascimento: '2004-04-12',
    email: 'debora.arruda@aluno.drovenalia.example',
    contas: [
      {
        cdUsuario: '283456-2',
        perfil: 'aluno - curso prof',
        cursos: [{cdCurso: 'PROF_COZ', nmCurso: 'Cozinha Profissional'}],
      },
    ],
  },
  {
    tipo: 'Medicina, presencial',
    nome: 'ANTÔNIO SARAIVA LINS',
    cpf: '41209587360',
    senha: 'norvel123',
    nascimento: '2002-05-17',
    email: 'antonio.lins@aluno.drovenalia.example',
    contas: [
      {cdUsuario: '253456-1', perfil: 'aluno - presencial', cursos: [{cdCurso: 'MED', nmCurso: 'Medicina'}]},
    ],
  },
  {
    tipo: 'Mestrado presencial, ainda sem histórico nem certificados',
    nome: 'BEATRIZ AMORIM SEIXAS',
    cpf: '60831725435',
    senha: 'norvel123',
    nascimento: '1995-12-03',
    email: 'beatriz.seixas@aluno.drovenalia.example',
    contas: [
      {
        cdUsuario: '263456-5',
        perfil: 'aluno mestrado - presencial',
        cursos: [{cdCurso: 'MEST_GEST', nmCurso: 'Mestrado em Gestão do Conhecimento'}],
        dados: {
          historico: [],
          boletim: [],
          horasProtocoladas: [],
          certificadosPsicometrico: [],
          certificadosParciais: [],
          seriesConcluidas: [],
          certificadosAnteriores: [],
        },
      },
    ],
  },
  {
    tipo: 'Doutorado presencial',
    nome: 'CAETANO VILLELA MARQUES',
    cpf: '29865816091',
    senha: 'norvel123',
    nascimento: '1989-09-14',
    email: 'caetano.marques@aluno.drovenalia.example',
    contas: [
      {
        cdUsuario: '293456-6',
        perfil: 'aluno doutorado - presencial',
        cursos: [{cdCurso: 'DOUT_GEST', nmCurso: 'Doutorado em Gestão do Conhecimento'}],
      },
    ],
  },
  {
    tipo: 'Presencial, ainda sem curso',
    nome: 'VITÓRIA PEIXOTO RAMOS',
    cpf: '73519046261',
    senha: 'norvel123',
    nascimento: '2006-01-30',
    email: 'vitoria.ramos@aluno.drovenalia.example',
    contas: [{cdUsuario: '273456-9', perfil: 'aluno - presencial', cursos: []}],
  },
] satisfies Pessoa[];
