/*
 * Holds the pure rules behind the attendance views: grouping by term, naming, and turning counts
 * that may be missing into display text.
 */
import type {
  FrequenciaEad,
  FrequenciaPresencialAula,
  FrequenciaPresencialDisciplina,
} from '@/api/main/lyceum/notasTypes';
import {capitalize} from '@/core/texts/names';

interface GrupoFrequenciaEad {
  title: string;
  data: FrequenciaEad[];
}

type Valor = FrequenciaEad['NR_ANO'];

const nomeDoGrupo = ({NR_ANO, NR_SEMESTRE}: FrequenciaEad) =>
  [NR_ANO, NR_SEMESTRE].filter(Boolean).join('/') || 'Outros';

export function agruparFrequencia(linhas: readonly FrequenciaEad[]): GrupoFrequenciaEad[] {
  const ano = (valor: Valor) => Number(valor) || 0;
  // 99 lies above real semesters, so under the descending sort a row without one leads its year. A
  // missing year becomes 0 and goes last.
  const semestre = (valor: Valor) => Number(valor) || 99;
  const ordenadas = [...linhas].sort(
    (a, b) => ano(b.NR_ANO) - ano(a.NR_ANO) || semestre(b.NR_SEMESTRE) - semestre(a.NR_SEMESTRE),
  );
  // A Set keeps first-seen order, so the titles follow the sorted rows.
  return [...new Set(ordenadas.map(nomeDoGrupo))].map(title => ({
    title,
    data: ordenadas.filter(linha => nomeDoGrupo(linha) === title),
  }));
}

export const nomeDaDisciplina = (nome: string | null | undefined) =>
  capitalize(nome || 'Palestras / Nivelamento / Outros ambientes', true);

/** A quarter of the planned classes may be missed. */
export function faltas({AULAS_PREVISTAS, FALTAS}: FrequenciaPresencialDisciplina): string {
  // Number(null) is 0, which would show as zero absences allowed; undefined gives NaN and so a
  // dash. 30 planned classes give 7.5.
  const previstas = Number(AULAS_PREVISTAS ?? undefined);
  return `${Number.isFinite(previstas) ? (previstas * 25) / 100 : '-'}/${FALTAS ?? 0}`;
}

export const aulasDadas = ({AULAS_PREVISTAS, AULAS_DADAS}: FrequenciaPresencialDisciplina) =>
  Number(AULAS_PREVISTAS) ? `${AULAS_DADAS ?? 0}/${Math.trunc(Number(AULAS_PREVISTAS))}` : undefined;

/**
 * An unusable count gives an empty list.
 */
export const presencas = (dia: FrequenciaPresencialAula): boolean[] =>
  Array.from({length: Number(dia.AULAS_DADAS) || 0}, (_, i) => dia[`AULA${i + 1}`] !== 'F');
