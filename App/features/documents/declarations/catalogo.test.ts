/*
 * Pins down the whole catalogue as the student meets it: option labels, page, form and file name,
 * for each profile. The helper emitidas runs catalogoDe, camposDe and nomeDoArquivo together and
 * flattens each document to four strings, which the tables below spell out. Rows are compared in
 * order, so moving a document in the catalogue breaks the tests too.
 */
import {perfilEnum} from '@/core/profile/perfilEnum';
import {catalogoDe, type Solicitante} from './catalogo';
import {camposDe, nomeDoArquivo} from './formulario';

/**
 * Both lists of partial certificates are empty, which keeps those two documents out unless a test
 * supplies series.
 */
const solicitante: Solicitante = {
  perfil: 'aluno',
  cdUsuario: '123456-7',
  cpf: '52998224725',
  cdUnidadeEnsino: 'NVL',
  cdCurso: 'DIR',
  ano: 2026,
  parciais: [],
  parciaisAnteriores: [],
};

/**
 * The values differ on purpose from those in solicitante: `R.A.` in an expected row comes from the
 * form, `123456-7` from the link.
 */
const valores = {
  vAluno: 'R.A.',
  vAno: 2026,
  vToken: 'TOKEN',
  vUnidade: 'NVL',
  cpf: 'CPF',
  cursoAluno: 'DIR',
  curriculoAluno: '2026.1',
};

// The options, the page, the form fields and the file name of each document.
const emitidas = (quem: Partial<Solicitante>) =>
  catalogoDe({...solicitante, ...quem}).map(declaracao => {
    // The last option stands for the student's choice. A document without options gives undefined
    // here, and then neither adds fields nor a prefix.
    const opcao = declaracao.opcoes.at(-1);
    const campos = Object.entries(camposDe(declaracao, {...valores, ...opcao?.campos}));
    return [
      declaracao.opcoes.map(({label}) => label).join(', '),
      declaracao.link.replace(/^.*?\/(sistemas)/, '$1').replace('/lyceump/aonline/documentos/', ' '),
      campos.map(([nome, valor]) => `${nome}=${valor}`).join('&'),
      declaracao.campos ? nomeDoArquivo(declaracao, opcao) : '',
    ];
  });

/**
 * Labels of the four options that the profiles with a choice of eixo get. The form carries the
 * code instead of the label.
 */
const EIXOS = '1º Eixo, 2º Eixo, 3º Eixo, 4º Eixo';
/**
 * With no option the prefix is empty but the separator stays, hence the leading "-". Only the
 * first space of this title turns into "_".
 */
const SEM_EIXO = ['vAluno=R.A.&vAno=2026&vToken=TOKEN', '-Declaração_de Matrícula.pdf'];
/**
 * The code appears twice, as vSemestre in the form and as the prefix of the file: '54' is the
 * fourth eixo of modalidade 5.
 */
const comEixo = (eixo: string) => [
  `vAluno=R.A.&vAno=2026&vToken=TOKEN&vSemestre=${eixo}`,
  `${eixo}-Declaração_de Matrícula.pdf`,
];

/**
 * Documents for every profile. The first has no form fields, so its last two strings are empty.
 * The second offers the two years before 2026, and the form takes the last one, 2024.
 */
const deTodos = [
  ['', 'sistemas/certificados/validaLoginLyceum.php?cpf=52998224725&vAluno=123456-7', '', ''],
  [
    '2025, 2024',
    'sistemas declaracaoquitacao/imprimeDeclaracaoQuitacao.php',
    'vAluno=R.A.&vUnidade=NVL&ano=2024&vToken=TOKEN',
    '2024_Declaração_de_Quitação_de_Débitos.pdf',
  ],
];

/**
 * Rows for 'aluno - presencial' alone. Three earlier years are offered, so the last is 2023. The
 * Estágio title keeps its later spaces, if any, because it uses the default replacement, while its
 * neighbours replace all of them.
 */
const doPresencial = [
  [
    '2025, 2024, 2023',
    'sistemas GeraDeclaracaoRendimentos.php',
    'vAluno=R.A.&vUnidade=NVL&ano=2023&vToken=TOKEN',
    '2023_Declaração_de_Rendimentos_Pagos_(Imposto_de_Renda).pdf',
  ],
  [
    '',
    'sistemas geraDeclaracaoEstagio.php?vUnidade=NVL&vAluno=123456-7',
    'vAluno=R.A.&vUnidade=NVL',
    'Declaração_de Estágio.pdf',
  ],
  [
    '',
    'sistemas geraDeclaracaoPasseEstudante.php?cursoAluno=DIR&vAluno=123456-7',
    'vAluno=R.A.&cursoAluno=DIR',
    'Declaração_de_Matrícula_para_o_Passe_do_Estudante.pdf',
  ],
];

/**
 * Rows for the remaining profiles, including the other two whose names end in "presencial". Here
 * the income statement starts at the current year, so three options end at 2024.
 */
const dosOutros = [
  [
    '',
    'sistemas-ead/declaracao_matricula/declaracao.php',
    'vAluno=R.A.&cpf=CPF&vUnidade=NVL&vToken=TOKEN',
    'Declaração_de_Matrícula_para_o_Passe_do_Estudante.pdf',
  ],
  [
    '2026, 2025, 2024',
    'sistemas GeraDeclaracaoRendimentos.php',
    'vAluno=R.A.&vUnidade=NVL&ano=2024&vToken=TOKEN',
    '2024_Declaração_de_Rendimentos_Pagos.pdf',
  ],
];

/**
 * Options, page, form and file name of the enrolment declaration by profile. Each value of
 * perfilEnum needs a row, because the test destructures the one it looks up.
 */
const matriculas = {
  aluno: [EIXOS, 'geraDeclaracaoEAD.php', ...comEixo('54')],
  'aluno - ead': ['', 'geraDeclaracaoEAD.php', ...SEM_EIXO],
  'aluno - hibrido': ['', 'geraDeclaracaoEAD.php', ...SEM_EIXO],
  'aluno - pos hibrido': ['', 'geraDeclaracaoEAD.php', ...SEM_EIXO],
  'aluno - curso prof': [EIXOS, 'geraDeclaracaoEAD_PRO.php', ...comEixo('74')],
  'aluno - curso tec': [EIXOS, 'geraDeclaracaoEAD_TEC.php', ...comEixo('94')],
  'aluno - presencial': ['', 'geraDeclaracao.php', ...SEM_EIXO],
  'aluno mestrado - presencial': ['', 'geraDeclaracao.php', ...SEM_EIXO],
  'aluno-pos-ead': ['', 'geraDeclaracao.php', ...SEM_EIXO],
  'aluno doutorado - presencial': ['', 'geraDeclaracaoDoutorado.php', ...SEM_EIXO],
};

test.each(Object.values(perfilEnum))('%s: pages, options, forms and file names', perfil => {
  // The rest holds the form and the file name, which go back unchanged at the end of the first
  // expected row.
  const [opcoes, pagina, ...resto] = matriculas[perfil];
  expect(emitidas({perfil})).toEqual([
    [opcoes, `sistemas ${pagina}`, ...resto],
    ...deTodos,
    ...(perfil === 'aluno - presencial' ? doPresencial : dosOutros),
  ]);
});

test('partial certificates are listed with what the server offers; an earlier course brings its own curriculum', () => {
  // The entry without SERIE must vanish from the options. The earlier certificate carries its own
  // course and curriculum, which must replace DIR and 2026.1 in the form.
  const parciais = {
    parciais: [{SERIE: 2}, {SERIE: null}, {SERIE: 3}],
    parciaisAnteriores: [{SERIE: 2, CURSO: 'ADM', CURRICULUM: '2019.1'}],
  };
  // Certificates stand at the end of the catalogue, so the last two rows are the current and the
  // earlier ones.
  expect(emitidas(parciais).slice(-2)).toEqual([
    [
      '2ª Série, 3ª Série',
      'sistemas certificadoParcial.php',
      'vAluno=R.A.&serieAluno=3&cursoAluno=DIR&curriculoAluno=2026.1',
      '3_Certificado_Parcial.pdf',
    ],
    [
      'ADM - 2ª Série',
      'sistemas certificadoParcial.php?vAluno=123456-7',
      'vAluno=R.A.&serieAluno=2&cursoAluno=ADM&curriculoAluno=2019.1',
      'ADM-2_Certificados_Parciais Anteriores.pdf',
    ],
  ]);
});

test('a form leaves out what is unknown, and names an empty course', () => {
  // With no earlier certificates their row is dropped, which makes the current certificate the
  // last one.
  const [parcial] = catalogoDe({...solicitante, parciais: [{SERIE: 1}]}).slice(-1);
  expect(
    camposDe(parcial, {vAluno: 'R.A.', serieAluno: 1, cursoAluno: '', curriculoAluno: undefined}),
  ).toEqual({
    vAluno: 'R.A.',
    serieAluno: 1,
    cursoAluno: '',
  });
});
