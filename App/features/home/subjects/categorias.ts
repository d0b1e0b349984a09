/*
 * Defines the categories of subjects with their labels, icons and colours, and arranges them for a
 * grid. Five are fixed and two are added on request; the result is then padded to whole rows. The
 * category objects are created once and reused, so their identity is stable across renders.
 */
import {Colors} from '@/theme/Colors';

export type CodigoCategoria =
  'MATRICULADAS' | 'CURSADAS' | 'PENDENTES' | 'OUTROS' | 'PROFICIENCIA' | 'SUB' | 'QUALI';

export interface CategoriaDisciplinas {
  nmItem: string;
  cdItem: CodigoCategoria;
  cdIcone: string;
  cdBackgroundColor: string;
}

interface CelulaVazia {
  nmItem: string;
  /**
   * Declared as always undefined, so that `cdItem` can be read on any cell and tells a category
   * from a filler.
   */
  cdItem?: undefined;
}

const categoria = (
  nmItem: string,
  cdItem: CodigoCategoria,
  cdIcone: string,
  cdBackgroundColor: string,
): CategoriaDisciplinas => ({nmItem, cdItem, cdIcone, cdBackgroundColor});

const sempre = [
  categoria('Matriculadas', 'MATRICULADAS', 'book-open', Colors.cello),
  categoria('Cursadas', 'CURSADAS', 'check-circle', Colors.pictonBlue),
  categoria('Pendentes', 'PENDENTES', 'timer-sand', Colors.amber),
  categoria('Palestras, nivelamento e outros', 'OUTROS', 'school', Colors.jellyBean),
  categoria('Curso de Proficiência', 'PROFICIENCIA', 'book', Colors.wisteria),
];
const sub = categoria('Praxa Sub e Provas Online', 'SUB', 'book-open-variant', Colors.redRibbon);
const qualificacao = categoria('Curso de Qualificação', 'QUALI', 'bookmark-check', Colors.bloodOrange);

/**
 * The optional categories come first, qualification before substitute exams.
 */
export const montarCategorias = (flSub: boolean, flQualificacao: boolean): CategoriaDisciplinas[] => [
  ...(flQualificacao ? [qualificacao] : []),
  ...(flSub ? [sub] : []),
  ...sempre,
];

/** Fills up the last row with empty cells. */
export function createRows<T>(itens: readonly T[], colunas: number): (T | CelulaVazia)[] {
  const naUltimaLinha = itens.length % colunas;
  const linhas: (T | CelulaVazia)[] = [...itens];
  // Seven items in three columns leave a remainder of 1, so positions 1 and 2 are filled. A
  // remainder of 0 adds nothing. The numbered names keep the cells' keys distinct.
  for (let posicao = naUltimaLinha; posicao > 0 && posicao < colunas; posicao++)
    linhas.push({nmItem: `empty-${posicao}`});
  return linhas;
}
