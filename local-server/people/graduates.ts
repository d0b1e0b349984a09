/*
 * Describes one student about to graduate and four who have graduated. The first is written out in
 * full, with subjects and progress of his own; the others come from `formado`, which gives them
 * the same degree and conclusion date. What sets the graduates apart is the date of the diploma,
 * whether its record was accepted, and whether a diploma or a card exists at all.
 */
import {permissoesComuns} from '../main/account/session.ts';
import {disciplina, disciplinas} from '../main/subjects/subjects.ts';
import type {Aluno, Pessoa} from '../pessoa.ts';

/**
 * The graduation menus that both kinds share; `formado` adds the diploma, certificate and card
 * entries, and the first student the extension hours.
 */
const permissoes = {
  ...permissoesComuns,
  MENU_LATERAL_ALUNO_COLACAO: true,
  MENU_LATERAL_ALUNO_COLACAO_DE_GRAU: true,
};

/**
 * Without `dtRegistroDiploma` the list of diplomas is empty, not a diploma lacking its date. A
 * caller that has no date but needs `dados` must pass `undefined` in its place. `dados` comes last
 * and can replace any default, including the diplomas. The conclusion date is written in two
 * forms, `18/12/2020` and `2020-12-18`, so readers of the two fields parse them differently.
 */
const formado = (
  tipo: string,
  nome: string,
  cpf: string,
  cdUsuario: string,
  dtRegistroDiploma?: string,
  dados = {},
): Pessoa => ({
  tipo,
  nome,
  cpf,
  senha: 'norvel123',
  nascimento: '1996-06-21',
  email: `${nome.split(' ')[0].toLowerCase()}.${cdUsuario.slice(0, 6)}@aluno.drovenalia.example`,
  contas: [
    {
      cdUsuario,
      perfil: 'aluno',
      cursos: [{cdCurso: 'EGRAD_DIR', nmCurso: 'Direito'}],
      dados: {
        permissoes: {
          ...permissoes,
          MENU_LATERAL_ALUNO_DIPLOMA_DIGITAL: true,
          MENU_LATERAL_CERTIFICADO_ALUNOS_CONCLUIDOS: true,
          MENU_LATERAL_ALUNO_SERVICOS_CARTEIRINHA_EGRESSO: true,
          VISUALIZAR_HISTORICO_ESCOLAR: true,
        },
        dadosConclusao: {anoConclusao: 2020, dataConclusao: '18/12/2020'},
        conclusoes: [{anoEncerramento: 2020, semEncerramento: 2, dtColacao: '2020-12-18'}],
        diplomas: dtRegistroDiploma ? [{dtRegistroDiploma, cdStatus: 2, viaDiploma: 1}] : [],
        ...dados,
      },
    },
  ],
});

/**
 * The first student's figures agree with each other: 38 of 40 subjects is 95 percent and 200 of
 * 200 hours is 100, while extension stands at 30 against 120. The third person is the second's
 * case with an acceptance added, and the fourth has an earlier diploma date, 2020-11-02.
 */
export default [
  {
    tipo: 'Quase formado: deve horas de extensão, prepara-se para o ENADE e vota no patrono',
    exemplo: true,
    nome: 'OTÁVIO QUEIROZ BASTOS',
    cpf: '47056123880',
    senha: 'norvel123',
    nascimento: '2000-10-04',
    email: 'otavio.bastos@aluno.drovenalia.example',
    contas: [
      {
        cdUsuario: '813456-0',
        perfil: 'aluno',
        cursos: [{cdCurso: 'EGRAD_ENGSOFT', nmCurso: 'Engenharia de Software'}],
        dados: {
          permissoes: {...permissoes, COMPONENTE_ACOMPANHAMENTO_EXTENSAO: true},
          servicosDaConta: {COLACAO_ATIVIDADE_EXTENSAO: true},
          andamentoDoCurso: {
            disciplinas: {percent: 95, cursadas: 38, total: 40, cursadasExtensao: 30},
            atv_complementares: {
              percent: 100,
              total: 200,
              cursadas: 200,
              totalExtensao: 120,
              nrAnoCurriculo: 2023,
            },
          },
          // Keeps the usual subjects and adds two outside the curriculum, marked by `flCurricular:
          // false`.
          disciplinas: (aluno: Aluno) => [
            ...disciplinas.make(aluno),
            disciplina(aluno, 'VAVID_51_2026', 'VAVERAV-ID: PREPARAÇÃO PARA O ENADE', {flCurricular: false}),
            disciplina(aluno, 'FORMA_51_2026', 'ESPAÇO FORMANDOS', {flCurricular: false}),
          ],
        },
      },
    ],
  },
  {
    ...formado('Formada, ata por assinar', 'REGINA MOTA FALCÃO', '58193027450', '823456-3', '2021-03-15'),
    exemplo: true,
  },
  formado('Formado, ata assinada', 'SAULO MENEZES GUERRA', '69284153719', '833456-7', '2021-03-15', {
    aceites: [{nmAceite: 'ACEITE_NOME_ATA_DIPLOMA', dhInsert: '2021-04-20T10:15:00'}],
  }),
  formado(
    'Formada com diploma de antes das atas',
    'TÂNIA RIBEIRO PAES',
    '71395208603',
    '843456-0',
    '2020-11-02',
  ),
  formado(
    'Formado sem diploma digital nem carteirinha',
    'ULISSES BRAGA TORRES',
    '82406319598',
    '853456-4',
    undefined,
    {
      carteirinha: {imagemFrente: null, imagemVerso: ''},
    },
  ),
] satisfies Pessoa[];
