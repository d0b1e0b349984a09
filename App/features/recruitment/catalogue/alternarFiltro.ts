import type {Codigo} from '../../../api/types';
import type {Filtros} from './useBuscaDeCursos';
import {isTodos, TODOS} from './unidadesDeEnsino';

/** Presses one choice of several: it goes if it was chosen, and else comes last. */
export const alternar = (escolhidos: readonly Codigo[], valor: Codigo): Codigo[] =>
  escolhidos.includes(valor) ? escolhidos.filter(outro => outro !== valor) : [...escolhidos, valor];

/** "Todos os cursos" and the single types take each other's place. */
export function alternarModalidade(escolhidas: readonly Codigo[], valor: Codigo): Codigo[] {
  const novas = alternar(escolhidas, valor);
  if (novas.length < 2) return novas;
  return valor === TODOS ? [TODOS] : novas.filter(outra => outra !== TODOS);
}

export const podeFiltrar = ({filtrosPorModalidade, filtrosPorNicho}: Required<Filtros>) =>
  filtrosPorModalidade.length + filtrosPorNicho.length > 0;

export const podeLimpar = ({filtrosPorModalidade, filtrosPorNicho}: Required<Filtros>) =>
  filtrosPorNicho.length > 0 || (filtrosPorModalidade.length > 0 && !isTodos(filtrosPorModalidade));
