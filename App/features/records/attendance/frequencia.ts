import type {
  FrequenciaEad,
  FrequenciaPresencialAula,
  FrequenciaPresencialDisciplina,
} from '@/api/main/lyceum/notasTypes';
import {capitalize} from '@/core/texts/names';

export interface GrupoFrequenciaEad {
  title: string;
  data: FrequenciaEad[];
}

type Valor = FrequenciaEad['NR_ANO'];

const nomeDoGrupo = ({NR_ANO, NR_SEMESTRE}: FrequenciaEad) =>
  [NR_ANO, NR_SEMESTRE].filter(Boolean).join('/') || 'Outros';

/**
 * Groups the rows by year and term. The newest year and term come first, and rows without a year come last. Within a
 * year, rows without a term come first.
 */
export function agruparFrequencia(linhas: readonly FrequenciaEad[]): GrupoFrequenciaEad[] {
  const ano = (valor: Valor) => Number(valor) || 0;
  const semestre = (valor: Valor) => Number(valor) || 99;
  const ordenadas = [...linhas].sort(
    (a, b) => ano(b.NR_ANO) - ano(a.NR_ANO) || semestre(b.NR_SEMESTRE) - semestre(a.NR_SEMESTRE),
  );
  return [...new Set(ordenadas.map(nomeDoGrupo))].map(title => ({
    title,
    data: ordenadas.filter(linha => nomeDoGrupo(linha) === title),
  }));
}

/**
 * The name to show for a subject. Talks, levelling courses and the like have no name of their own, so they share one
 * text.
 */
export const nomeDaDisciplina = (nome: string | null | undefined) =>
  capitalize(nome || 'Palestras / Nivelamento / Outros ambientes', true);

/**
 * The number of classes that the student may miss and has missed, such as "10/3". A quarter of the planned classes
 * may be missed.
 */
export function faltas({AULAS_PREVISTAS, FALTAS}: FrequenciaPresencialDisciplina): string {
  const previstas = Number(AULAS_PREVISTAS ?? undefined);
  return `${Number.isFinite(previstas) ? (previstas * 25) / 100 : '-'}/${FALTAS ?? 0}`;
}

/** The number of classes given and planned, such as "12/40"; undefined if no classes are planned. */
export const aulasDadas = ({AULAS_PREVISTAS, AULAS_DADAS}: FrequenciaPresencialDisciplina) =>
  Number(AULAS_PREVISTAS) ? `${AULAS_DADAS ?? 0}/${Math.trunc(Number(AULAS_PREVISTAS))}` : undefined;

/** For each class of this day, whether the student was present. */
export const presencas = (dia: FrequenciaPresencialAula): boolean[] =>
  Array.from({length: Number(dia.AULAS_DADAS) || 0}, (_, i) => dia[`AULA${i + 1}`] !== 'F');
