/*
 * Defines the exam papers as constants and finds them by id. Most build on another by spreading
 * it: `bancoDeDados` on `calculo`, and `simulado` and the papers from `daDisciplina` on
 * `bancoDeDados`. A change to a base paper therefore reaches those that do not override the field.
 * Attempts store only the paper's id and look up durations and questions through `provaDe`, so
 * edits here also affect attempts that exist already.
 */
import type {FormulaAvaliacao, MaterialAutorizado} from '../../../App/api/main/avaliacaoTypes.ts';
import {answer, type Answers} from '../../call.ts';

export interface Prova {
  idQuestionario: number;
  nmDisciplina: string;
  dsTipoOportunidade: string;
  /** In minutes, like the least stay (`permanencia`) and the allowed delay (`tolerancia`). */
  duracao: number;
  /**
   * Minutes that must pass after the start before `flPodeFinalizar` becomes true.
   */
  permanencia: number;
  tolerancia: number;
  materiais: MaterialAutorizado[];
  formulas: FormulaAvaliacao[];
  /**
   * The order matters: ids of items and alternatives come from positions, so inserting or moving
   * one shifts the ids after it and detaches stored answers. The right alternative is not marked.
   */
  questoes: {dsEnunciado: string; alternativas: string[]}[];
}

/**
 * Formulas stand between `!@` and `@!`, or between `!!@` and `@!!`. Backslashes are doubled in the
 * source so that one reaches the text, as in `\lim`.
 */
const CALCULO: Prova['questoes'] = [
  {
    dsEnunciado:
      '<p>Considere a fun&ccedil;&atilde;o !@f(x) = x^2 - 4x + 3@!. O valor m&iacute;nimo de !@f@! &eacute;:</p>',
    alternativas: ['<p>!@-1@!</p>', '<p>!@0@!</p>', '<p>!@1@!</p>', '<p>!@3@!</p>'],
  },
  {
    dsEnunciado: '<p>Calcule o limite:</p><p>!!@\\lim_{x \\to 0} \\frac{\\sin(3x)}{x}@!!</p>',
    alternativas: ['<p>0</p>', '<p>1</p>', '<p>3</p>', '<p>O limite não existe.</p>'],
  },
  {
    dsEnunciado: '<p>Qual é a derivada de !@g(x) = \\ln(x^2 + 1)@!?</p>',
    alternativas: [
      '<p>!@\\frac{1}{x^2 + 1}@!</p>',
      '<p>!@\\frac{2x}{x^2 + 1}@!</p>',
      '<p>!@2x \\ln(x)@!</p>',
      '<p>!@\\frac{x}{2}@!</p>',
    ],
  },
  {
    dsEnunciado:
      '<p>Um reservatório enche à taxa de !@r(t) = 3t^2@! litros por minuto. Quantos litros entram nos dois primeiros minutos?</p>',
    alternativas: ['<p>4</p>', '<p>6</p>', '<p>8</p>', '<p>12</p>'],
  },
  {
    dsEnunciado: '<p>A área entre !@y = x@! e !@y = x^2@!, de 0 a 1, é:</p>',
    alternativas: ['<p>!@\\frac{1}{6}@!</p>', '<p>!@\\frac{1}{3}@!</p>', '<p>!@\\frac{1}{2}@!</p>'],
  },
];

/**
 * The questions have three, three and two alternatives, so a reader of this list cannot count on a
 * fixed number. Line breaks and indentation inside the template string are part of the text.
 */
const ENADE: Prova['questoes'] = [
  {
    // Formatted as if a teacher had pasted the text from a word processor.
    dsEnunciado: `<p style="margin-left:4.0cm;text-align:justify"><span style="font-size:10.0pt">É um direito garantido
      em lei usar um site sem barreiras.</span></p>
      <table border="1" style="width:451.0pt;border-collapse:collapse"><tr><td style="width:150.0pt">Barreira</td>
      <td style="width:150.0pt">Pessoa</td><td style="width:151.0pt">Solução</td></tr></table>
      <p>Sobre a acessibilidade digital, é correto afirmar que:</p>`,
    alternativas: [
      '<p>Só se aplica a órgãos públicos.</p>',
      '<p>Beneficia também quem usa o celular sob o sol ou com uma só mão.</p>',
      '<p>É um recurso opcional, ativado pelo usuário.</p>',
    ],
  },
  {
    dsEnunciado: '<p>Em um gráfico de barras com eixo truncado, o leitor tende a:</p>',
    alternativas: [
      '<p>Exagerar as diferenças.</p>',
      '<p>Ignorar as diferenças.</p>',
      '<p>Inverter a ordem.</p>',
    ],
  },
  {
    dsEnunciado: '<p>O princípio da precaução recomenda agir:</p>',
    alternativas: ['<p>Antes da certeza científica do dano.</p>', '<p>Somente após o dano.</p>'],
  },
];

/**
 * Also the questions of the papers made by `daDisciplina`, which share this very array.
 */
const BANCO: Prova['questoes'] = [
  {
    dsEnunciado: '<p>Qual comando SQL altera linhas que já existem?</p>',
    alternativas: ['<p>INSERT</p>', '<p>UPDATE</p>', '<p>ALTER</p>'],
  },
  {
    dsEnunciado: '<p>Uma chave estrangeira aponta para:</p>',
    alternativas: ['<p>Uma chave de outra tabela.</p>', '<p>Um índice.</p>', '<p>Um usuário.</p>'],
  },
];

/**
 * `idQuestionario` must differ from paper to paper, because `provaDe` returns the first match.
 */
export const calculo: Prova = {
  idQuestionario: 900,
  nmDisciplina: 'CÁLCULO I',
  dsTipoOportunidade: 'PROVA BIMESTRAL',
  duracao: 50,
  permanencia: 10,
  tolerancia: 15,
  materiais: [
    {nmMaterial: 'Calculadora', dsMaterial: 'simples, sem memória'},
    {nmMaterial: 'Rascunho', dsMaterial: 'uma folha, entregue ao final'},
  ],
  formulas: [
    {dsFormula: 'Área do Círculo', imagem: 'area-do-circulo.png'},
    {dsFormula: 'Fórmula de Bhaskara', imagem: 'bhaskara.png'},
    {dsFormula: 'Regra da cadeia', imagem: 'regra-da-cadeia.png'},
  ],
  questoes: CALCULO,
};

/**
 * The empty lists are needed, or the calculator, the draft sheet and the formulas of `calculo`
 * would be inherited. The least stay of 10 and the tolerance of 15 minutes are.
 */
export const bancoDeDados: Prova = {
  ...calculo,
  idQuestionario: 901,
  nmDisciplina: 'BANCO DE DADOS',
  duracao: 30,
  materiais: [],
  formulas: [],
  questoes: BANCO,
};

/**
 * With a least stay of 0, a student can finish right after starting. Its lists of materials and
 * formulas are the empty ones of `bancoDeDados`.
 */
export const simulado: Prova = {
  ...bancoDeDados,
  idQuestionario: 910,
  nmDisciplina: 'VAVERAV-ID: FORMAÇÃO GERAL',
  dsTipoOportunidade: 'SIMULADO ENADE',
  duracao: 60,
  permanencia: 0,
  questoes: ENADE,
};

/**
 * Only the id, the names and the tolerance are set here. The duration of 30 minutes and the least
 * stay of 10 come from `bancoDeDados`.
 */
const daDisciplina = (
  idQuestionario: number,
  nmDisciplina: string,
  dsTipoOportunidade = 'PROVA BIMESTRAL',
): Prova => ({...bancoDeDados, idQuestionario, nmDisciplina, dsTipoOportunidade, tolerancia: 10});

export const algoritmos = daDisciplina(920, 'ALGORITMOS E PROGRAMAÇÃO');
export const requisitos = daDisciplina(921, 'ENGENHARIA DE REQUISITOS');
export const redes = daDisciplina(922, 'REDES DE COMPUTADORES');
export const sistemas = daDisciplina(923, 'SISTEMAS OPERACIONAIS');
export const etica = daDisciplina(924, 'ÉTICA E CIDADANIA');
export const estatistica = daDisciplina(925, 'ESTATÍSTICA');
/**
 * The third argument replaces the default 'PROVA BIMESTRAL'.
 */
export const fisica = daDisciplina(930, 'FÍSICA GERAL', 'SUBSTITUTIVA');
export const quimica = daDisciplina(931, 'QUÍMICA', 'SUBSTITUTIVA');
export const filosofia = daDisciplina(932, 'FILOSOFIA', 'SUBSTITUTIVA');

/**
 * A paper has to be in this list to be found. `agendar` does not check that, so an attempt at an
 * unlisted paper would fail with 404 only when its details are read.
 */
const provas = [
  calculo,
  bancoDeDados,
  simulado,
  ...[algoritmos, requisitos, redes, sistemas, etica, estatistica, fisica, quimica, filosofia],
];

/**
 * Accepts the id as text from a route or as a number from an attempt, so '900' and 900 find the
 * same paper. An unknown id throws, which spares callers a check for `undefined`.
 */
export function provaDe(id: string | number): Prova {
  const found = provas.find(({idQuestionario}) => idQuestionario === Number(id));
  if (!found) throw answer(404, {message: `${id} is no exam`});
  return found;
}

export default {
  getInfoMaterial: ({params}) => provaDe(params.idQuestionario).materiais,
  // Papers store bare file names, and the address is built for each request from its `origin`.
  // `map` makes new objects, so the stored names stay unchanged; a paper without formulas gives an
  // empty list.
  getFormulas: ({params, origin}) =>
    provaDe(params.idQuestionario).formulas.map(({dsFormula, imagem}) => ({
      dsFormula,
      imagem: `${origin}/files/formulas/${imagem}`,
    })),
} satisfies Answers<'MainApi'>;
