/*
 * Provides two complete sets of assessment results, one for learning and one for professional
 * skills, and the two states that the handlers return. Both states start empty, and the complete
 * sets are exported for use as their content. The helpers `ponto` and `prova` turn short arguments
 * into chart points and per-subject results.
 */
import type {AvaliacaoPsicometrica} from '../../../App/api/main/avaliacaoTypes.ts';
import type {Answers} from '../../call.ts';
import {state} from '../../state.ts';

type Notas = Record<string, number>;

const ponto = (
  nmTipoCompetencia: string,
  nrLatenciaNormalizada: number,
  nrAno: number,
  nrSemestre: number,
) => ({
  nmTipoCompetencia,
  nrLatenciaNormalizada,
  nrAno,
  nrSemestre,
});
/**
 * The lower limits belong to the higher band: 50 is already 'Médio' and 75 already 'Alto'.
 */
const faixa = (nota: number) => (nota < 50 ? 'Baixo' : nota < 75 ? 'Médio' : 'Alto');
/**
 * Each key gets the prefix LAT_, so {RACIOCINIO: 65.5} becomes one item, LAT_RACIOCINIO with band
 * 'Médio'. The learning chart uses the same prefixed names, whereas the averages use names without
 * it.
 */
const prova = (dsDisciplina: string, notas: Notas) => ({
  dsDisciplina,
  avaliacaoItens: Object.entries(notas).map(([nome, nrLatencia]) => ({
    nmCompetencia: `LAT_${nome}`,
    nrLatencia,
    dsFaixa: faixa(nrLatencia),
  })),
});

/** The first semester has no value for text interpretation, so that the chart has a gap. */
export const aprendizagemMedida: AvaliacaoPsicometrica = {
  mediasLatencias: [
    {
      nmCompetencia: 'INTERPRETACAO',
      dsCompetencia: 'Explorador',
      dsTextoCompetencia: 'Você compreende textos de média complexidade e relaciona as suas ideias.',
      nrMediaLatencia: 57,
    },
    {
      nmCompetencia: 'RACIOCINIO_LOGICO',
      dsCompetencia: 'Conhecedor',
      dsTextoCompetencia: 'Você resolve problemas novos a partir de regras conhecidas.',
      nrMediaLatencia: 81.25,
    },
  ],
  grafico: [
    ponto('LAT_RACIOCINIO', 70, 2025, 51),
    ponto('LAT_INTERPRETACAO', 48, 2025, 52),
    ponto('LAT_RACIOCINIO', 78, 2025, 52),
    ponto('LAT_INTERPRETACAO', 66, 2025, 53),
    ponto('LAT_RACIOCINIO', 95, 2025, 53),
  ],
  disciplinasLatencias: [
    prova('QUÍMICA GERAL', {INTERPRETACAO: 80, RACIOCINIO: 65.5}),
    prova('FÍSICA APLICADA', {RACIOCINIO: 97}),
  ],
};

/**
 * The averages are fixed values, so changing a mark in a `prova` below doesn't move them. The
 * pairs mix text and numbers, which is why `String` and `Number` are needed to satisfy the types.
 * PROATIVIDADE has a real 0, as opposed to LIDERANCA, which is absent from the second test.
 */
export const simuladosFeitos: AvaliacaoPsicometrica = {
  mediasLatencias: [
    ['COMUNICACAO', 72],
    ['ETICA', 88],
    ['LIDERANCA', 40],
    ['PENSAMENTO_CRITICO', 63],
    ['PROATIVIDADE', 0],
  ].map(([nmCompetencia, nrMediaLatencia]) => ({
    nmCompetencia: String(nmCompetencia),
    dsCompetencia: 'Investigador',
    dsTextoCompetencia: 'Você reconhece esta competência no dia a dia da profissão.',
    nrMediaLatencia: Number(nrMediaLatencia),
  })),
  grafico: [ponto('PROFISSIONAL', 60, 2025, 51), ponto('PROFISSIONAL', 66, 2025, 52)],
  disciplinasLatencias: [
    prova('Simulado 1', {COMUNICACAO: 70, ETICA: 85, LIDERANCA: 40, PENSAMENTO_CRITICO: 55, PROATIVIDADE: 0}),
    prova('Simulado 2', {COMUNICACAO: 74, ETICA: 91, PENSAMENTO_CRITICO: 71, PROATIVIDADE: 20}),
  ],
};

/**
 * A function rather than a constant, so that each call makes new arrays and the two states don't
 * share them.
 */
const semNotas = (): AvaliacaoPsicometrica => ({mediasLatencias: [], grafico: [], disciplinasLatencias: []});

export const competenciasAprendizagem = state<AvaliacaoPsicometrica>('competenciasAprendizagem', semNotas);
export const competenciasProfissionais = state<AvaliacaoPsicometrica>('competenciasProfissionais', semNotas);

export default {
  getPsicometrico: ({of}) => of(competenciasAprendizagem),
  getProfissiograficas: ({of}) => of(competenciasProfissionais),
} satisfies Answers<'MainApi'>;
