/*
 * Ties a day's status text to a filter, a chip and a card colour. `SITUACOES` is the one table
 * behind it: the filter type, the chips, the colour lookup and the filtering all read from it.
 */
import type {FrequenciaEstagio} from '@/api/gateway/frequenciaTypes';
import {Colors} from '@/theme/Colors';

interface Situacao {
  dsStatus: string;
  dsChip: string;
  corDoChip: string;
  /** Of the bar on a day's card. */
  cor: string;
}

/**
 * Each `dsStatus` must be in lower case, accents included, because `tem` lowers only the day's
 * side before comparing.
 */
const SITUACOES = {
  presente: {dsStatus: 'aprovado', dsChip: 'Presente', corDoChip: Colors.emerald, cor: Colors.green},
  limiteExcedido: {dsStatus: 'análise', dsChip: 'Análise', corDoChip: Colors.amber, cor: Colors.amber},
  falta: {dsStatus: 'ausente', dsChip: 'Falta', corDoChip: Colors.persianRed, cor: Colors.redRibbon},
} satisfies Record<string, Situacao>;

export type Filtro = 'todos' | keyof typeof SITUACOES;

/**
 * The order here is the order on screen. A state added to `SITUACOES` gets its chip only once its
 * key is listed here as well.
 */
export const CHIPS: {filterId: Filtro; dsChip: string; selectedColor: string}[] = [
  {filterId: 'todos', dsChip: 'Todos', selectedColor: Colors.black},
  ...(['presente', 'limiteExcedido', 'falta'] as const).map(filterId => ({
    filterId,
    dsChip: SITUACOES[filterId].dsChip,
    selectedColor: SITUACOES[filterId].corDoChip,
  })),
];

/**
 * `String` turns a missing status into "null" or "undefined", which matches no state instead of
 * throwing.
 */
const tem = ({dsStatus}: FrequenciaEstagio, situacao: Situacao) =>
  String(dsStatus).toLowerCase() === situacao.dsStatus;

export const situacaoDe = (frequencia: FrequenciaEstagio): Situacao | undefined =>
  Object.values(SITUACOES).find(situacao => tem(frequencia, situacao));

export function filtrar(frequencias: readonly FrequenciaEstagio[], filtro: Filtro | undefined) {
  if (!filtro) return [];
  return frequencias.filter(frequencia => filtro === 'todos' || tem(frequencia, SITUACOES[filtro]));
}
