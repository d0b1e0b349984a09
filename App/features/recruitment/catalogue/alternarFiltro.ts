import type {Codigo} from '@/api/types';
import {isTodos, TODOS} from './unidadesDeEnsino';
import type {Filtros} from './useBuscaDeCursos';

/** Removes the value from the list if it is there, and appends it otherwise. */
export const alternar = (escolhidos: readonly Codigo[], valor: Codigo): Codigo[] =>
  escolhidos.includes(valor) ? escolhidos.filter(outro => outro !== valor) : [...escolhidos, valor];

/**
 * Adds or removes a course type. "Todos os cursos" (`TODOS`) and single types exclude each other, so choosing one
 * removes the other.
 */
export function alternarModalidade(escolhidas: readonly Codigo[], valor: Codigo): Codigo[] {
  const novas = alternar(escolhidas, valor);
  if (novas.length < 2) return novas;
  return valor === TODOS ? [TODOS] : novas.filter(outra => outra !== TODOS);
}

export const podeFiltrar = ({filtrosPorModalidade, filtrosPorNicho}: Required<Filtros>) =>
  filtrosPorModalidade.length + filtrosPorNicho.length > 0;

export const podeLimpar = ({filtrosPorModalidade, filtrosPorNicho}: Required<Filtros>) =>
  filtrosPorNicho.length > 0 || (filtrosPorModalidade.length > 0 && !isTodos(filtrosPorModalidade));
