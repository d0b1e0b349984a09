/*
 * Answers the requests for grades, their details and the curriculum. The two report cards are held
 * in state and read through `of`, while the details and the curriculum are fixed literals, picked
 * by `params.disciplina` where the subject matters.
 */
import type {Answers} from '../../call.ts';
import {state} from '../../state.ts';
import type {BoletimEad, BoletimPresencial} from '../../../App/api/main/lyceum/notasTypes.ts';

/**
 * `nota_final` comes as numeric text, as a sentence or as a number, and `sit_matricula` as text,
 * empty or missing, so a reader of these rows must cope with each form.
 */
const boletim = state<BoletimEad[]>('boletim', () => [
  {
    disciplina: 'CALC1',
    nome: 'CÁLCULO I',
    ano: 2026,
    semestre: 1,
    sit_detalhe: 'Cursando',
    sit_matricula: 'Matriculado',
    nota_final: '8.5',
  },
  {
    disciplina: 'ALG1',
    nome: 'ALGORITMOS E LÓGICA DE PROGRAMAÇÃO',
    ano: 2026,
    semestre: 1,
    sit_detalhe: 'Cursando',
    sit_matricula: '',
    nota_final: 'Nota não lançada',
  },
  {
    disciplina: 'ETICA',
    nome: 'ÉTICA PROFISSIONAL',
    ano: 2026,
    semestre: 1,
    sit_detalhe: 'Aprovado',
    nota_final: 7,
  },
]);

/**
 * The computed entries add `pra1` to `pra8`: `pra1` is '2.5', since 1 + 1 is 2, and `pra8` is
 * '9.5'. `pra` has a decimal comma, and empty text, null and 0 also occur as grades.
 */
const boletimPresencial = state<BoletimPresencial[]>('boletimPresencial', () => [
  {
    disciplina: 'DCIV1',
    nome: 'DIREITO CIVIL I',
    teluma: 0,
    bim1: '7.5',
    bim2: '8',
    bim3: 0,
    bim4: null,
    s1b1: '7',
    s1b2: '8.5',
    s2b3: '',
    s2b4: null,
    mf: '7.8',
  },
  {
    disciplina: 'ANAT',
    nome: 'ANATOMIA',
    teluma: 0,
    tut: '9',
    teo: 8.25,
    teo1: '8',
    teo2: '8.5',
    pra: '7,5',
    ...Object.fromEntries([1, 2, 3, 4, 5, 6, 7, 8].map(numero => [`pra${numero}`, `${numero + 1}.5`])),
    int: 'Apto',
    int1: '10',
    int2: 0,
    bim1: '8.2',
    mf: 0,
  },
  {disciplina: 'METOD', nome: 'METODOLOGIA CIENTÍFICA', teluma: 1},
  {disciplina: 'LIBRAS', nome: 'LIBRAS', teluma: 1},
]);

export default {
  getNotasEad: ({of}) => of(boletim),
  // ETICA gives the empty case; any other code, even one not in `boletim`, gets the same two rows.
  getNotasDetalhes: ({params}) =>
    params.disciplina === 'ETICA'
      ? []
      : [
          {descricao: 'AV1 - PROVA OBJETIVA', conceito: '8.0'},
          {descricao: 'ATIVIDADE DE ESTUDO 1', conceito: '9.0'},
        ],
  getNotasPresencial: ({of}) => of(boletimPresencial),
  // METOD has a '-' in place of one grade and a row for the final average; any other code gets a
  // single activity.
  getNotasTeluma: ({params}) =>
    params.disciplina === 'METOD'
      ? [
          {nome: 'Atividade 1', conceito: '9'},
          {nome: 'Prova', conceito: '-'},
          {nome: 'Média Final', conceito: '8.7'},
        ]
      : [{nome: 'Atividade 1', conceito: '10'}],
  getMatrizCurricular: () => [
    {disciplina: 'CALC1', nome: 'CÁLCULO I', serieIdeal: 1},
    {disciplina: 'ALG1', nome: 'ALGORITMOS E LÓGICA DE PROGRAMAÇÃO', serieIdeal: 1},
    {disciplina: 'ESTR', nome: 'ESTRUTURAS DE DADOS', serieIdeal: 2},
    {disciplina: 'OPT1', nome: 'OPTATIVA', serieIdeal: null},
  ],
} satisfies Answers<'MainApi'>;
