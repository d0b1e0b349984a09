/*
 * Describes people with two or three accounts under one CPF, to cover the choice of account and
 * course. The cases are: two courses in one account and none in the other, student accounts beside
 * a teacher's, a login by one number that brings all accounts, and two accounts with very
 * different permissions. Data is attached to each account and not to the person, so switching
 * accounts changes courses, permissions and internships together. Where an account has no `dados`,
 * nothing is overridden for it here.
 */
import {permissoesComuns} from '../main/account/session.ts';
import {estagio} from '../main/internship/internships.ts';
import {disciplina} from '../main/subjects/subjects.ts';
import type {Aluno, Pessoa} from '../pessoa.ts';

/**
 * Several entries go against easy assumptions. An account may have an empty `cursos`, so its first
 * course may be undefined. A `cdUsuario` isn't always digits with a check digit: the teacher's is
 * `marcos.prado`. `raTrazTodasAsContas` is set on the person, not on an account. The last person's
 * first account lists two permissions without spreading `permissoesComuns`, so it lacks the common
 * ones, while the second account spreads them and adds many more.
 */
export default [
  {
    tipo: 'Dois cursos numa conta, nenhum na outra',
    nome: 'TEREZA CAVALCANTI BRITO',
    cpf: '31820457923',
    senha: 'norvel123',
    nascimento: '1990-02-11',
    email: 'tereza.brito@aluno.drovenalia.example',
    contas: [
      {
        cdUsuario: '483456-4',
        perfil: 'aluno - pos hibrido',
        cursos: [
          {cdCurso: 'HPOS_GEST', nmCurso: 'Gestão em Saúde'},
          {cdCurso: 'HPOS_MED_CARDIO', nmCurso: 'Cardiologia Clínica'},
        ],
        dados: {
          permissoes: {...permissoesComuns, MENU_LATERAL_ALUNO_VORTENA_EAD_AMBIENTACAO_VIRTUAL: true},
        },
      },
      {cdUsuario: '493456-8', perfil: 'aluno', cursos: []},
    ],
  },
  {
    tipo: 'Três contas no mesmo CPF, uma delas de professor',
    exemplo: true,
    nome: 'MARCOS VINÍCIUS PRADO',
    cpf: '99351819019',
    senha: 'norvel123',
    nascimento: '1992-07-27',
    email: 'marcos.prado@aluno.drovenalia.example',
    contas: [
      {
        cdUsuario: '423456-2',
        perfil: 'aluno - hibrido',
        cursos: [{cdCurso: 'HGRAD_EDF', nmCurso: 'Educação Física'}],
      },
      {cdUsuario: '433456-6', perfil: 'aluno', cursos: [{cdCurso: 'EGRAD_PED', nmCurso: 'Pedagogia'}]},
      {
        cdUsuario: 'marcos.prado',
        perfil: 'professor',
        cursos: [{cdCurso: 'EGRAD_PED', nmCurso: 'Pedagogia'}],
      },
    ],
  },
  {
    tipo: 'O R.A. traz todas as contas',
    nome: 'LARISSA MONTEIRO SALES',
    cpf: '93786579741',
    senha: 'norvel123',
    nascimento: '1996-10-11',
    email: 'larissa.sales@aluno.drovenalia.example',
    raTrazTodasAsContas: true,
    contas: [
      {cdUsuario: '443456-0', perfil: 'aluno', cursos: [{cdCurso: 'EGRAD_HIST', nmCurso: 'História'}]},
      {
        cdUsuario: '453456-3',
        perfil: 'aluno-pos-ead',
        cursos: [{cdCurso: 'EPOS_DOC', nmCurso: 'Docência no Ensino Superior'}],
      },
    ],
  },
  {
    tipo: 'Duas contas com permissões diferentes: uma simples, uma com todos os destaques',
    exemplo: true,
    nome: 'GABRIEL ANTUNES ROCHA',
    cpf: '54323194897',
    senha: 'norvel123',
    nascimento: '1998-02-28',
    email: 'gabriel.rocha@aluno.drovenalia.example',
    contas: [
      {
        cdUsuario: '463456-7',
        perfil: 'aluno',
        cursos: [{cdCurso: 'EGRAD_ADM', nmCurso: 'Administração'}],
        dados: {
          permissoes: {MENU_LATERAL_ALUNO_FINANCEIRO_GERAL: true, MENU_LATERAL_ALUNO_MEU_CURSO_BOLETIM: true},
        },
      },
      {
        cdUsuario: '473456-1',
        perfil: 'aluno',
        cursos: [{cdCurso: 'EGRAD_CCONT', nmCurso: 'Ciências Contábeis'}],
        dados: {
          permissoes: {
            ...permissoesComuns,
            EXIBIR_PRESENCA: true,
            MENU_LATERAL_ALUNO_AGENDAMENTO_PROVA_DIGITAL: true,
            MENU_LATERAL_ALUNO_CARTAVIA_ENTENDA_O_PROGRAMA: true,
            MENU_LATERAL_ALUNO_COLACAO: true,
            MENU_LATERAL_ALUNO_COLACAO_DE_GRAU: true,
            MENU_LATERAL_ALUNO_EMPREGABILIDADE: true,
            MENU_LATERAL_ALUNO_ESTAGIO_ORIGATORIO_REMUNERADO: true,
            MENU_LATERAL_ALUNO_MINHAS_COMPETENCIAS: true,
            MENU_LATERAL_ALUNO_OFFICE_365: true,
            MENU_LATERAL_ALUNO_PALVINCO_NOVO: true,
            MENU_LATERAL_ALUNO_SERVICOS_CAMPANHA_PALVINCO: true,
            MENU_LATERAL_ALUNO_VORTENA_EAD_AMBIENTACAO_VIRTUAL: true,
            MENU_LATERAL_ATIVIDADES_EXTENSAO: true,
            MENU_LATERAL_DOCS_ASSINATURA: true,
            MENU_LATERAL_ESPACO_CALOURO: true,
          },
          // Each internship starts from what `estagio` fills in, and the last argument changes
          // only the keys it names, so `{}` is the plain case. The second has a subject of its own
          // and null coordinates, so it has no place to show on a map. The third has all three
          // subject fields null and names an agency, which makes it a paid internship outside any
          // subject.
          estagios: (aluno: Aluno) => [
            estagio(aluno, 50101, {}),
            estagio(aluno, 50102, {
              cdDisciplina: 'ESTSUP2',
              idDisciplina: 7302,
              nmDisciplina: 'ESTÁGIO SUPERVISIONADO II',
              nrLatitude: null,
              nrLongitude: null,
            }),
            estagio(aluno, 60101, {
              cdDisciplina: null,
              idDisciplina: null,
              nmDisciplina: null,
              nmAgenteIntegracao: 'Agência Ponte de Talentos',
              nmUnidade: 'Contábil Ipê Ltda.',
              nmTipoEstagio: 'Estágio remunerado',
            }),
            // The app lists no internship that has only one of `cdDisciplina` and `idDisciplina`.
            estagio(aluno, 50103, {idDisciplina: null, nmDisciplina: 'ESTÁGIO SEM DISCIPLINA'}),
          ],
          // Kept under a key of its own instead of `disciplinas`, so these three don't replace the
          // account's ordinary subjects. Each one also carries `flCurricular: false`, and is built
          // for the `Aluno` passed in.
          disciplinasNaoCurriculares: (aluno: Aluno) => [
            disciplina(aluno, 'AULAIN_51_2026', 'AULA INAUGURAL DO CURSO', {flCurricular: false}),
            disciplina(aluno, 'SGC_51_2026', 'SEMANA DE CONHECIMENTOS GERAIS', {flCurricular: false}),
            disciplina(aluno, 'VAVID_51_2026', 'VAVERAV-ID', {flCurricular: false}),
          ],
        },
      },
    ],
  },
] satisfies Pessoa[];
