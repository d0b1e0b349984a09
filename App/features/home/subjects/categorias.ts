import {Colors} from '../../../theme/Colors';

export type CodigoCategoria =
  'MATRICULADAS' | 'CURSADAS' | 'PENDENTES' | 'OUTROS' | 'PROFICIENCIA' | 'SUB' | 'QUALI';

export interface CategoriaDisciplinas {
  key: number;
  nmItem: string;
  cdItem: CodigoCategoria;
  cdIcone: string;
  cdBackgroundColor: string;
}

/** An invisible cell that keeps the tiles of the last row as wide as those above. */
export interface CelulaVazia {
  nmItem: string;
  cdItem?: undefined;
}

const categoria = (
  key: number,
  nmItem: string,
  cdItem: CodigoCategoria,
  cdIcone: string,
  cdBackgroundColor: string,
): CategoriaDisciplinas => ({key, nmItem, cdItem, cdIcone, cdBackgroundColor});

const sempre = [
  categoria(1, 'Matriculadas', 'MATRICULADAS', 'book-open', Colors.cello),
  categoria(2, 'Cursadas', 'CURSADAS', 'check-circle', Colors.pictonBlue),
  categoria(3, 'Pendentes', 'PENDENTES', 'timer-sand', Colors.amber),
  categoria(4, 'Palestras, nivelamento e outros', 'OUTROS', 'school', Colors.jellyBean),
  categoria(5, 'Curso de Proficiência', 'PROFICIENCIA', 'book', Colors.wisteria),
];
const sub = categoria(6, 'Praxa Sub e Provas Online', 'SUB', 'book-open-variant', Colors.redRibbon);
const qualificacao = categoria(7, 'Curso de Qualificação', 'QUALI', 'bookmark-check', Colors.bloodOrange);

/** The tiles in their order; the first two only for the few students who have such subjects. */
export const montarCategorias = (flSub: boolean, flQualificacao: boolean): CategoriaDisciplinas[] => [
  ...(flQualificacao ? [qualificacao] : []),
  ...(flSub ? [sub] : []),
  ...sempre,
];

/** Adds to a copy of the list what its last row lacks. */
export function createRows<T>(itens: readonly T[], colunas: number): (T | CelulaVazia)[] {
  const naUltimaLinha = itens.length % colunas;
  const linhas: (T | CelulaVazia)[] = [...itens];
  for (let posicao = naUltimaLinha; posicao > 0 && posicao < colunas; posicao++)
    linhas.push({nmItem: `empty-${posicao}`});
  return linhas;
}
