/*
 * Computes the next filter choice after a tap and tells whether filtering or clearing makes sense;
 * nothing here changes its arguments.
 */
import type {Codigo} from '@/api/types';
import {isTodos, TODOS} from './unidadesDeEnsino';
import type {Filtros} from './useBuscaDeCursos';

export const alternar = (escolhidos: readonly Codigo[], valor: Codigo): Codigo[] =>
  escolhidos.includes(valor) ? escolhidos.filter(outro => outro !== valor) : [...escolhidos, valor];

export function alternarModalidade(escolhidas: readonly Codigo[], valor: Codigo): Codigo[] {
  const novas = alternar(escolhidas, valor);
  if (novas.length < 2) return novas;
  return valor === TODOS ? [TODOS] : novas.filter(outra => outra !== TODOS);
}

export const podeFiltrar = ({filtrosPorModalidade, filtrosPorNicho}: Required<Filtros>) =>
  filtrosPorModalidade.length + filtrosPorNicho.length > 0;

export const podeLimpar = ({filtrosPorModalidade, filtrosPorNicho}: Required<Filtros>) =>
  filtrosPorNicho.length > 0 || (filtrosPorModalidade.length > 0 && !isTodos(filtrosPorModalidade));
